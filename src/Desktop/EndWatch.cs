using System.Diagnostics;
using System.Runtime.InteropServices;
using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop;

/// <summary>
/// Tells the main loop to end at a signal, or when the desktop is gone. If a window system that hangs or has died holds the main thread,
/// it ends the process itself: otherwise the game would stay behind without a window, and keep its data folder locked.
/// </summary>
internal sealed class EndWatch : IDisposable
{
    private const int SecondsAfterSignal = 10;
    private const int SecondsWithoutDesktop = 4;
    private static readonly TimeSpan _second = TimeSpan.FromSeconds(1);

    private readonly CancellationTokenSource _end = new();
    private readonly PosixSignalRegistration[] _signals;
    private readonly Timer _timer;
    private int _secondsOverdue;

    public EndWatch()
    {
        _signals = [EndOn(PosixSignal.SIGTERM), EndOn(PosixSignal.SIGINT), EndOn(PosixSignal.SIGHUP)];
        _timer = new(_ => Look(), null, _second, _second);
    }

    /// <summary>Cancelled when the game is to end.</summary>
    public CancellationToken End => _end.Token;

    private PosixSignalRegistration EndOn(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        _end.Cancel();
    });

    private void Look()
    {
        var isDesktopLost = WaylandConnection.IsLost;
        if (isDesktopLost)
            _end.Cancel();

        // On a slow disk the saves may take long, and the game ends in good order after them.
        if (!_end.IsCancellationRequested || Files.IsWriting)
            _secondsOverdue = 0;
        else if (++_secondsOverdue > (isDesktopLost ? SecondsWithoutDesktop : SecondsAfterSignal))
            Process.GetCurrentProcess().Kill();
    }

    public void Dispose()
    {
        _timer.Dispose();
        foreach (var signal in _signals)
            signal.Dispose();
    }
}

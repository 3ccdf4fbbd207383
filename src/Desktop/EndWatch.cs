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
    private const int SecondsOfPatience = 4;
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
        if (WaylandConnection.IsLost)
            _end.Cancel();

        // On a slow disk a save may take longer than the patience lasts, and the game ends in good order after it.
        if (_end.IsCancellationRequested && !Files.IsWriting && ++_secondsOverdue > SecondsOfPatience)
            Process.GetCurrentProcess().Kill();
    }

    public void Dispose()
    {
        _timer.Dispose();
        foreach (var signal in _signals)
            signal.Dispose();
    }
}

using System.Collections.Concurrent;
using System.Diagnostics;
using SDL;

namespace Vantrel.Desktop.Sound;

/// <summary>
/// Plays on whatever sound device there is, and looks for one while there is none. A thread of its own opens and closes
/// the device, so that one which hangs holds up neither a frame nor the end of the program.
/// </summary>
internal sealed class SoundDevice : IAudio, IDisposable
{
    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan _timeBetweenTries = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan _longestWait = TimeSpan.FromSeconds(0.2);

    private readonly SampleMixer _mixer = new();
    private readonly ManualResetEventSlim _hasTried = new();
    private readonly AutoResetEvent _wakeUp = new(initialState: false);
    private readonly ConcurrentQueue<SDL_AudioDeviceID> _removed = new();
    private readonly Thread _keeper;
    private volatile bool _isOpen;
    private volatile bool _isEnding;

    public SoundDevice()
    {
        _keeper = new(KeepOpen) { Name = "Sound device", IsBackground = true };
        _keeper.Start();

        // The game has its clips prepared as soon as it starts, and that works only once the device is open.
        _hasTried.Wait(_patience);
    }

    private void KeepOpen()
    {
        var hasServer = false;
        while (!_isEnding)
        {
            using var stream = PulseStream.TryOpen(out var isRunning);
            hasServer |= isRunning;
            if (stream is not null)
                PlayUntilLost(stream);

            // While a sound server restarts, playing past it would take the sound card from it.
            else if (hasServer)
                AwaitNextTry();
            else
                PlayThroughSdl();
        }
    }

    private void PlayUntilLost(PulseStream stream)
    {
        SDL3.SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_TIME_CRITICAL);
        ReportOpen();
        var isHeard = true;
        while (isHeard && !_isEnding)
        {
            var start = Stopwatch.GetTimestamp();
            isHeard = stream.TryPlay(_mixer);
            var wait = Stopwatch.GetElapsedTime(start);

            // Effects that were played while the output was suspended must not burst out together.
            if (wait > _longestWait)
                _mixer.Skip(wait);
        }
        _isOpen = false;
    }

    private void PlayThroughSdl()
    {
        var stream = new SdlStream(_mixer);
        if (stream.IsOpen)
        {
            ReportOpen();
            WaitForLoss();
            _isOpen = false;
        }
        else
        {
            AwaitNextTry();
        }
        stream.Close(isGameEnding: _isEnding);
    }

    private void ReportOpen()
    {
        _isOpen = true;
        _hasTried.Set();
    }

    private void AwaitNextTry()
    {
        _hasTried.Set();
        if (!_wakeUp.WaitOne(_timeBetweenTries))
            _mixer.Skip(_timeBetweenTries);
    }

    /// <summary>
    /// Returns when SDL has nowhere to send the sound. It moves it to the next output by itself, so that is decided once no more
    /// outputs are removed.
    /// </summary>
    private void WaitForLoss()
    {
        var isLost = false;
        while (!isLost && !_isEnding)
        {
            _wakeUp.WaitOne();
            while (!_isEnding && _wakeUp.WaitOne(_timeBetweenTries))
                continue;
            while (!_isEnding && _removed.TryDequeue(out var device))
                isLost |= SdlStream.IsInUse(device);
        }
    }

    public void Handle(in SDL_Event happened)
    {
        if (happened.Type != SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED || happened.adevice.recording)
            return;
        _removed.Enqueue(happened.adevice.which);
        _wakeUp.Set();
    }

    /// <summary>Without a device no clip gets ready, so effects are dropped and music waits.</summary>
    public bool Prepare(SoundClip clip) => _isOpen && clip.Samples is not null;

    public IPlayback Start(SoundClip clip, float gain, float pitch, bool loop) => _mixer.Start(clip.Samples!, gain, pitch, loop);

    public void Dispose()
    {
        _isEnding = true;
        _wakeUp.Set();
        _keeper.Join(_patience);
    }
}

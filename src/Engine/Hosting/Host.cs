/*
 * Ties the engine's static state to one object, of which only one may be current in the process.
 * The constructor locks the data folder, clears host state, and sets up the main thread, clock and
 * random seed; Start then loads the first scene, and RunFrame or Step drives the frames. A host is
 * headless when its time is a ManualTime, which only moves when told to. Dispose takes everything
 * down and lets another host be made.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using R3;

namespace Vantrel.Engine.Hosting;

/// <summary>One run of the game: it owns the main thread, the clock, the data folder and everything static.</summary>
public sealed class Host : IDisposable
{
    /// <summary>
    /// In ticks of 100 ns, a hair over 1/60 s, so that a default Step fits in one frame and leaves
    /// no tiny second one. Step(0.05) takes three frames.
    /// </summary>
    private const long LongestStepTicks = 166_670;
    private static readonly TimeSpan _quitPatience = TimeSpan.FromSeconds(2);
    private static Host? _current;

    private readonly HostOptions _options;
    private readonly IDisposable _directoryLock;
    /// <summary>
    /// Field initialisers run before the constructor's body, so this is the context from before
    /// MainThread.Install; Dispose puts it back.
    /// </summary>
    private readonly SynchronizationContext? _earlierContext = SynchronizationContext.Current;
    private bool _deletesData;

    static Host()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
        ObservableSystem.RegisterUnhandledExceptionHandler(static error => Log.Exception(error));
        ObservableSystem.DefaultTimeProvider = Clock.GameTimer;
        ObservableSystem.DefaultFrameProvider = Frames.Update;
    }

    public Host(HostOptions options)
    {
        if (_current is not null)
            throw new InvalidOperationException("A process has one host at a time: dispose the earlier one first.");
        _options = options;
        // The lock comes before _current is set, so a folder that is already in use throws without
        // leaving a half-made host behind.
        _directoryLock = DataDirectoryLock.Take(options.DataDirectory);
        HostState.Clear(Log.Guard);
        _current = this;
        MainThread.Install(isStepped: IsHeadless);
        Clock.Start(options.Time);
        Rng.Seed(options.Seed);
    }

    public static Host Current => _current ?? throw new InvalidOperationException("No host is running: make one with Host.Headless().");

    public string DataDirectory => _options.DataDirectory;

    public string CacheDirectory => _options.CacheDirectory;

    public bool IsHeadless => _options.Time is ManualTime;

    /// <summary>The clock of a headless host, to be moved by hand.</summary>
    public ManualTime Time =>
        _options.Time as ManualTime ?? throw new InvalidOperationException("Only a headless host's time can be moved.");

    public static Host Headless(HeadlessOptions? options = null)
    {
        options ??= new HeadlessOptions();
        var data = options.DataDirectory ?? Directory.CreateTempSubdirectory("vantrel-").FullName;
        var time = new ManualTime(options.UtcNow, options.Zone);
        // Only a folder made here is marked for deletion; one that the caller named outlives the
        // host.
        return new Host(new HostOptions(data, options.CacheDirectory ?? HostOptions.UserCacheDirectory, time, options.Seed))
        {
            _deletesData = options.DataDirectory is null,
        };
    }

    /// <summary>Runs the start-up phases around the first scene.</summary>
    public void Start(string? firstScene = null)
    {
        Startup.Run(Phase.Registration, Phase.AssembliesLoaded, Phase.BeforeSplash, Phase.BeforeSceneLoad);
        if (firstScene is not null)
            Scenes.LoadNow(firstScene);
        Startup.Run(Phase.AfterSceneLoad);
        // Starts and lays out what the first scene made, before any frame runs.
        Frame.Settle();
    }

    public void RunFrame() => Frame.Run(waitsForWorkers: IsHeadless);

    /// <summary>Moves a headless host on, in frames of at most 1/60 s.</summary>
    public void Step(double seconds = 1.0 / 60)
    {
        var left = Clock.ToTicks(seconds);
        // The body runs at least once, so Step(0) still gives a frame in which no time has passed.
        do
        {
            var ticks = Math.Min(left, LongestStepTicks);
            Time.Advance(TimeSpan.FromTicks(ticks));
            RunFrame();
            left -= ticks;
        }
        while (left > 0);
    }

    /// <summary>Steps frame by frame until the condition holds, and throws if it does not within the given simulated time.</summary>
    public void StepUntil(Func<bool> condition, double seconds = 30, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var end = Clock.RealTime + seconds;
        // The condition is tested before the time limit, so one that already holds costs no frame,
        // and one that comes true on the last step still counts.
        while (!condition())
        {
            if (Clock.RealTime >= end)
                throw new TimeoutException($"Not true after {seconds} s: {what}\n{string.Join('\n', Log.Errors.Take(3))}");
            Step();
        }
    }

    public void Dispose()
    {
        if (_current != this)
            return;
        Scenes.DestroyAll();
        Assets.UnloadAll();
        // Workers get up to two seconds to finish before the last retry of the saves, which
        // happens while the folder is still locked.
        Workers.Finish(_quitPatience);
        Log.Guard(SavedFile.RetryAll);
        HostState.Clear(Log.Guard);
        _current = null;
        SynchronizationContext.SetSynchronizationContext(_earlierContext);
        // The lock file lies inside the data folder and must be closed first, as Windows won't
        // delete a file held open like this.
        _directoryLock.Dispose();
        if (_deletesData)
            Log.Guard(() => Directory.Delete(DataDirectory, recursive: true));
    }
}

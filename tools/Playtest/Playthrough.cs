using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Vantrel.Content;
using Vantrel.Framework.Sdks;
using Vantrel.Game;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;

namespace Vantrel.Playtest;

/// <summary>
/// The real game on the headless host, played through pointer events on a manual clock.
/// Any error that the game logs fails the call during which it was logged, unless it was expected.
/// </summary>
/// <example><code>
/// using var game = Playthrough.AtHome(level: 12);
/// game.Tap("Play");
/// game.RunUntilRoute("/Home/SelectBoosters");
/// </code></example>
public sealed class Playthrough : IDisposable
{
    public const double Patience = 30;

    private const double Frame = 1.0 / 60;

    private readonly PlaytestOptions _options;
    private readonly ConcurrentQueue<LogEntry> _log = [];
    private readonly ConcurrentQueue<LogEntry> _uncheckedErrors = [];
    private readonly List<string> _expectedErrors = [];

    private Playthrough(PlaytestOptions options)
    {
        _options = options;
        DataDirectory = options.DataDirectory ?? Directory.CreateTempSubdirectory("vantrel-play-").FullName;
    }

    public Host Host { get; private set; } = null!;

    public string DataDirectory { get; }

    /// <summary>The active scene's name, such as "Loading", "Home" or "MainGame".</summary>
    public string Scene => Scenes.Active.Name;

    /// <inheritdoc cref="Sight.Route"/>
    public string? Route => Sight.Route;

    public View? View => Sight.Router?.CurrentView;

    /// <summary>The game of the level or of the tutorial; null anywhere else.</summary>
    public IGame? Game => Scenes.First<PlayConnector>()?.Game;

    /// <summary>The saved profile.</summary>
    public Player Player => Director.Instance.Store.Player;

    /// <summary>The counts that the screens show.</summary>
    public ReactStore.Player Shown => ReactStore.Store.Instance.Player;

    /// <summary>Every text that is switched on and not faded out, those under a dialog included.</summary>
    public IReadOnlyList<string> Texts => [.. Sight.Texts.Select(text => text.Value)];

    /// <summary>The names of the latest sounds, oldest first.</summary>
    public IReadOnlyList<string> Sounds => [.. (Devices.Find<IAudio>() as SilentAudio)?.Started.Select(sound => sound.Clip.Name) ?? []];

    /// <summary>The names of the analytics events of all starts on this folder, oldest first.</summary>
    public IReadOnlyList<string> Events =>
    [
        .. AnalyticsFile.Read()
            .Where(line => line["sink"].Text == "backend" && line["call"].Text == "event")
            .Select(line => line["name"].Text!),
    ];

    /// <summary>Every line since the latest start.</summary>
    public IReadOnlyList<string> LogLines => [.. _log.Select(entry => entry.Text)];

    /// <summary>Starts the game; no frame has run yet.</summary>
    public static Playthrough Start(PlaytestOptions? options = null) => Begin(options ?? new(), static _ => { });

    /// <summary>Starts as a returning player and runs through loading until the home scene is there.</summary>
    public static Playthrough AtHome(int level = 2, PlaytestOptions? options = null) =>
        Begin((options ?? new()) with { Level = level }, static game => game.RunUntilScene("Home"));

    /// <summary>
    /// Goes on from home into that level, past the level-start screen, and runs until taps count. Level 1 is the tutorial.
    /// </summary>
    public static Playthrough InLevel(int level = 2, PlaytestOptions? options = null) =>
        Begin((options ?? new()) with { Level = level }, static game =>
        {
            game.RunUntilScene("Home");
            game.EnterLevel();
        });

    private static Playthrough Begin(PlaytestOptions options, Action<Playthrough> opening)
    {
        var game = new Playthrough(options);
        try
        {
            game.Boot(options.UtcNow, options.Level);
            opening(game);
            return game;
        }
        catch
        {
            // A host that is left running would fail every later test of the process.
            game.Close();
            throw;
        }
    }

    private void Boot(DateTime utcNow, int? preparedLevel)
    {
        Host = Host.Headless(new HeadlessOptions { Seed = _options.Seed, DataDirectory = DataDirectory, UtcNow = utcNow });
        _log.Clear();
        Log.Written += Record;
        Devices.Install<IPlatform>(new HeadlessPlatform { AppId = _options.IsInternal ? Machine.InternalAppId : Machine.ShippedAppId });
        ContentCatalog.Register();
        StartupHooks.Register();
        _options.Prepare?.Invoke();
        if (preparedLevel is { } level)
            PreparedProfile.Write(level, _options.Profile);
        Host.Start(_options.FirstScene);
    }

    private void Record(LogEntry entry)
    {
        _log.Enqueue(entry);
        if (entry.IsError)
            _uncheckedErrors.Enqueue(entry);
    }

    /// <summary>Closes the game and starts it again on the same folder. In between, time may pass and the files may be changed.</summary>
    public void Restart(TimeSpan away = default, Action? whileClosed = null)
    {
        var utcNow = Host.Time.UtcNow + away;
        Host.Dispose();
        whileClosed?.Invoke();
        Boot(utcNow, preparedLevel: null);
    }

    /// <summary>Errors that contain this text no longer fail the playthrough.</summary>
    public void ExpectError(string text) => _expectedErrors.Add(text);

    /// <summary>Empties <see cref="LogLines"/>, which would otherwise be what grows most in a long play.</summary>
    public void ForgetLog() => _log.Clear();

    public void Run(double seconds = Frame)
    {
        Host.Step(seconds);
        FailOnErrors();
    }

    /// <summary>Runs a single frame of that length, as a slow or sleeping machine would.</summary>
    public void RunOneFrame(double seconds)
    {
        Host.Time.Advance(TimeSpan.FromSeconds(seconds));
        Host.RunFrame();
        FailOnErrors();
    }

    public void RunUntil(Func<bool> condition, double seconds = Patience, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var waited = 0.0; !condition(); waited += Frame)
        {
            if (waited >= seconds)
                throw new PlaytestException($"Waited {seconds} s in vain for {what}. {this}");
            Run();
        }
    }

    /// <summary>Runs until the scene is active and has started.</summary>
    public void RunUntilScene(string name, double seconds = Patience) => RunUntil(() => Scene == name, seconds, $"the scene {name}");

    public void RunUntilRoute(string path, double seconds = Patience) => RunUntil(() => Route == path, seconds, $"the route {path}");

    /// <summary>Cuts to the player's next level from wherever the game is, and runs until taps count.</summary>
    public void EnterLevel()
    {
        var left = Scenes.Active;
        CutToLevel(Player.MainGameLevel == 1 ? SceneKeys.GuideGame : SceneKeys.MainGame);
        RunUntil(() => !left.IsLoaded && Game is { IsStarted: true }, what: "the level to start");
    }

    /// <summary>Starts loading the level as if its value packs had been offered today, so that none holds a play up.</summary>
    public static void CutToLevel(string scene = SceneKeys.MainGame)
    {
        Array.ForEach([BundleMap.TypeSlotSpace, BundleMap.TypeMagnifier, BundleMap.TypeMixer], PopBundlePreference.MarkValuePackedShown);
        Director.Instance.CutScene(scene);
    }

    /// <summary>Whether a tap would reach that control now, and be answered.</summary>
    public bool CanTap(string nameOrLabel) => Sight.Find(nameOrLabel) is not null;

    /// <summary>
    /// Waits until a control can be tapped, and taps its middle. It is found by its node's name, by the end of its path
    /// such as "Pause/Close", or by a text on it.
    /// </summary>
    public void Tap(string nameOrLabel, double seconds = Patience)
    {
        RunUntil(() => CanTap(nameOrLabel), seconds, $"\"{nameOrLabel}\" to take taps");
        TapAt(Sight.Middle(Sight.Find(nameOrLabel)!));
    }

    /// <summary>Taps where the main camera shows a point of the board.</summary>
    public void TapWorld(Vector3 position) =>
        TapAt((Cameras.Main ?? throw new PlaytestException($"There is no main camera. {this}")).ToScreen(position).AsVector2());

    /// <summary>Presses and lets go at a screen point, in one frame.</summary>
    public void TapAt(Vector2 point)
    {
        InputQueue.Current.Tap(point);
        Run();
    }

    public void Type(string text)
    {
        InputQueue.Current.Type(text);
        Run();
    }

    public void PressKey(Key key)
    {
        InputQueue.Current.PressKey(key);
        Run();
    }

    public string PathOf(string fileName) => Path.Combine(DataDirectory, fileName);

    public override string ToString() =>
        $"Scene {Scene}, route {Route ?? "none"}; tappable: {string.Join(", ", Sight.Tappable.Select(Sight.Describe))}.";

    private void FailOnErrors()
    {
        while (_uncheckedErrors.TryDequeue(out var error))
        {
            if (_expectedErrors.Exists(error.Text.Contains))
                continue;
            _uncheckedErrors.Clear();
            throw new PlaytestException($"The game has logged an error: {error}");
        }
    }

    public void Dispose()
    {
        Close();
        FailOnErrors();
    }

    private void Close()
    {
        Host?.Dispose();
        if (_options.DataDirectory is null)
            Directory.Delete(DataDirectory, recursive: true);
    }
}

using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Playtest.Robots;

/// <summary>Plays the running level by tapping at a person's pace, without props. It knows no more of the pile than can be seen.</summary>
public sealed class Robot(Playthrough playthrough)
{
    public const double HumanPace = 1.5;

    /// <summary>No skill keeps the pile out of sight for this long.</summary>
    private const double LongestBlindness = 12;

    /// <summary>No countdown lasts this long.</summary>
    private const double LongestPlay = 1200;

    /// <summary>By then every flight and effect that was under way at the end of a play has ended too.</summary>
    private const double SettlingSeconds = 4;

    /// <summary>The inside of the tray, with a margin for an item's middle that lies beside its shape.</summary>
    private static readonly Bounds _withinReach = new(new(-4.3f, -0.3f, -1.15f), new(4.3f, 12, 8.35f));

    public double SecondsPerTap { get; init; } = HumanPace;

    public int Taps { get; private set; }

    private IGame Game => playthrough.Game ?? throw new PlaytestException($"No level is being played. {playthrough}");

    /// <summary>Plays a level in a game of its own, on a profile without a streak. An error in the log counts as being stuck.</summary>
    public static RobotReport PlayLevel(int level, PlaytestOptions? options = null, double secondsPerTap = HumanPace)
    {
        try
        {
            using var playthrough = Playthrough.InLevel(level, options);
            return new Robot(playthrough) { SecondsPerTap = secondsPerTap }.Play();
        }
        catch (PlaytestException failure)
        {
            return new(level, Outcome.Stuck, failure.Message.ReplaceLineEndings(" "));
        }
    }

    /// <summary>Plays until the victory screen or the revive screen is open, and throws when it gets stuck on the way.</summary>
    public RobotReport Play()
    {
        TapUntil(() => Game.IsVictory || Game.IsFailed);
        var game = Game;
        var bar = game.CollectionSlot;
        var outcome = game.IsVictory ? Outcome.Won : bar.CollectedCount >= bar.Capacity ? Outcome.BarFull : Outcome.TimedOut;
        var details = $"{Taps} taps for {game.Entities.Count} items, {game.SecondsLeft} of {game.Level.Duration} s left, "
            + $"at most {bar.MaxCollectedCount} in the bar";
        RunToResultScreen(game.IsVictory ? "/GameVictory" : "/GameOver/");
        if (!game.IsVictory)
            CheckThatAllIsInReach(game);
        return new(game.Level.Identifier, outcome, details);
    }

    public void TapUntil(Func<bool> isDone)
    {
        playthrough.RunUntil(() => playthrough.Game is { IsStarted: true });
        var began = Clock.RealTime;
        var lastSeen = began;
        while (!isDone())
        {
            if (Tap())
                lastSeen = Clock.RealTime;
            if (Clock.RealTime - lastSeen > LongestBlindness || Clock.RealTime - began > LongestPlay)
                throw new PlaytestException($"The play does not end: {Game.Collectables().Length} items are left. {playthrough}");
            var next = Clock.RealTime + SecondsPerTap;
            playthrough.RunUntil(() => isDone() || Clock.RealTime >= next, 2 * SecondsPerTap + 1);
        }
    }

    /// <summary>
    /// Taps the best item that can be seen, or closes the dialog that holds the play up. False when it has taken no item.
    /// </summary>
    public bool Tap()
    {
        if (Game.IsPaused)
            playthrough.PressKey(Key.Escape);
        if (Game.IsHalted() || Tactics.NextTap(Game) is not { } point)
            return false;
        playthrough.TapAt(point);
        Taps++;
        return true;
    }

    /// <summary>An advert may come between the last merge and the victory screen.</summary>
    private void RunToResultScreen(string route)
    {
        const string closeAd = "CloseAd";
        for (var seconds = 0; playthrough.Route?.StartsWith(route, StringComparison.Ordinal) != true; seconds++)
        {
            if (seconds > Playthrough.Patience)
                throw new PlaytestException($"The screen {route} does not open. {playthrough}");
            if (playthrough.CanTap(closeAd))
                playthrough.Tap(closeAd);
            playthrough.Run(1);
        }
    }

    private void CheckThatAllIsInReach(IGame game)
    {
        playthrough.Run(SettlingSeconds);
        var lost = game.Collectables().Cast<Entity>()
            .FirstOrDefault(item => !item.Node.ActiveInHierarchy || !_withinReach.Contains(item.Node.Position));
        if (lost is not null)
            throw new PlaytestException($"{lost.Node.Name} is out of reach at {lost.Node.Position}.");
    }
}

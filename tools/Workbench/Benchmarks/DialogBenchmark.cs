using Vantrel.Content.Views.Home.Celebrations;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Workbench.Verbs;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>
/// The longest frame while each dialog opens for the first time, on a way from the home screen through a level that is lost,
/// revived and won, to the chest that the win brings.
/// </summary>
internal sealed class DialogBenchmark : IBenchmark
{
    /// <summary>Its win fills the level chest.</summary>
    private const int Level = 40;

    private const double OpeningSeconds = 1;
    private const string Home = "/Home";
    private const string LevelStart = "/Home/SelectBoosters";
    private const string Revive = "/GameOver/OutOfBox";
    private const string Victory = "/GameVictory";
    private const string Chest = "Stage/Chest";

    private readonly List<double> _longestFrames = [];

    public string Name => "dialog";

    public void Run(Bench bench)
    {
        bench.Session.StartGame(beforeStart: WriteProfile);
        OpenAtHome(bench);
        OpenPause(bench);
        OpenRevive(bench);
        OpenVictory(bench);
        OpenChest(bench);
        Bench.Print("dialog_open_ms", _longestFrames.Max());
    }

    /// <summary>Only a player who has joined the race has its page.</summary>
    private static void WriteProfile()
    {
        PreparedProfile.Write(Level, ProfileVerb.Endow);
        Director.Instance.Store.MagicRaceConductor.StartNewRace();
    }

    private void OpenAtHome(Bench bench)
    {
        bench.Tap(Home, "Settings");
        Measure(bench, "settings", () => Sight.Route == "/Settings");

        // The shop is a page of the home screen, which slides in without a route of its own.
        bench.Tap(Home, "Shop");
        Measure(bench, "shop", () => Sight.Find(Prompts.HomePlay) == null);
        bench.Tap(Home, "Home");

        // The level-start screen comes first, since closing the race page opens it too.
        bench.Tap(Home, "Play");
        Measure(bench, "play", () => Sight.Route == LevelStart);
        bench.Tap(Home, "Race");
        Measure(bench, "race", () => Sight.Route == "/Home/MagicRace/Progress");
    }

    private void OpenPause(Bench bench)
    {
        bench.Tap(Home, "Play");
        bench.Tap(LevelStart, "Play");
        bench.RunUntil(() => Bench.Game is { IsStarted: true } && Physics.IsAtRest);
        bench.Tap(Sight.Route!, "Pause");
        Measure(bench, "pause", () => Sight.Route == "/Pause");
        Bench.Print("dialog_resting_bytes", Bench.Percentile(bench.Run(1).Select(frame => (double)frame.Bytes), 50));
        bench.Tap("/Pause", "Continue");
        bench.RunUntil(() => !Bench.Game!.IsPaused);
    }

    private void OpenRevive(Bench bench)
    {
        var game = Bench.Game!;
        var oneOfEachKind = game.Collectables().ByKind().Select(kind => kind.First());
        bench.Collect(oneOfEachKind.TakeWhile(_ => !game.IsFailed));
        Measure(bench, "revive", () => Sight.Route == Revive);
        bench.Tap(Revive, "ReviveForGold");
        bench.RunUntil(() => !game.IsHalted() && game.Collectables().Length == game.Entities.Count);
    }

    private void OpenVictory(Bench bench)
    {
        bench.WinLevel();
        Measure(bench, "victory", () => Sight.Route == Victory);
        bench.Tap(Victory, "Claim");
    }

    /// <summary>The chest has two figures: one as it comes onto the screen, and one as a tap opens its lid.</summary>
    private void OpenChest(Bench bench)
    {
        var template = Assets.NameOf(CelebrationCatalog.LevelOpen);
        Measure(bench, "chest", () =>
        {
            if (Scenes.All<ShareDependencyScope>().Exists(loaded => loaded.Node.Name == template))
                return true;
            Prompts.AnswerOne();
            return false;
        });
        bench.Tap(Home, Chest);
        Measure(bench, "chest_lid", () => Sight.Find(Chest) is null);
    }

    /// <summary>Counts the frame that opens the dialog, and those of its entrance.</summary>
    private void Measure(Bench bench, string dialog, Func<bool> hasOpened)
    {
        var opening = bench.RunUntil(hasOpened, $"the {dialog} dialog");
        var longest = bench.Run(OpeningSeconds).Append(opening).Max(frame => frame.Milliseconds);
        Bench.Print($"{dialog}_dialog_ms", longest);
        _longestFrames.Add(longest);
    }
}

using Vantrel.Game.LevelScene.AdBreak;
using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Presentation.StagePlays;

namespace Vantrel.Play.Tests.Presentation;

public sealed class AdBreakTests
{
    private static InsertScreenController Breaks => InsertScreenController.Instance!;

    private static Playthrough Offered(int level)
    {
        var game = Playthrough.InLevel(level);
        Breaks.Data.Advertise = true;
        Breaks.TransitionInsertData(isActive: true, isMergeEnd: false, game.Game);
        Breaks.CheckShowPanel();
        return game;
    }

    [Fact]
    public void EachWatchedAdMakesAnotherGroupBigInARunningLevel()
    {
        using var game = Offered(60);
        var ends = Record<InsertScreenEndMessage>();
        Assert.Contains(game.Game!.Collectables().ByKind(), kind => kind.Count() > 3);

        for (var round = 0; round < 2; round++)
        {
            game.Tap("Make them big");
            game.Tap("Continue");
            game.RunUntil(() => !game.Game!.IsPaused);
            game.Run(1.5);

            var big = game.Game!.Entities.Values.Where(item => item.Node.LocalScale.X > 1.2f).ToArray();
            Assert.Equal(ends[round].BiggyEntity, big);
            Assert.Equal([2, 2, 2], big.Select(item => item.Node.LocalScale.X));
            Assert.Single(big.DistinctBy(item => item.Node.Name));
            Assert.False(Breaks.CheckShow());

            Breaks.DebugReduceTime();
            Breaks.CheckShowPanel();
        }

        Assert.Equal(ends[0].BiggyEntity, ends[1].PreBiggyEntity);
        Assert.Equal(6, game.Sounds.Count(sound => sound == "item-claim"));
    }

    [Fact]
    public void TheLevelTakesNoInputWhileItWaitsForAnAdsCloseAndGoesOnWhenThatNeverComes()
    {
        using var game = Offered(8);
        HouseAdPlugin.Current!.Script = new HouseScript { NeverReportsClose = true };
        game.Tap("Make them big");
        game.Tap("Continue");
        game.PressKey(Key.Escape);
        game.RunUntil(() => !game.Game!.IsPaused && Clock.TimeScale == 1, seconds: 4);
        Assert.Equal("/MainGame", game.Route);
    }

    [Fact]
    public void DecliningCountsDownWhileTheLevelStandsAndStartsTheCoolDown()
    {
        using var game = Offered(8);
        bool ShowsHint() => game.Texts.Any(text => text.StartsWith("Big items"));
        for (var tap = 1; tap <= 3; tap++)
        {
            game.Tap("Help");
            Assert.Equal(tap != 2, ShowsHint());
        }

        game.TapAt(Vector2.One);
        Assert.False(ShowsHint());

        game.Tap("No thanks");
        game.Run(1.9);
        Assert.Equal((true, 0, 3), (game.Game!.IsPaused, Clock.TimeScale, game.Sounds.Count(sound => sound == "TimeStar")));

        game.Run(0.2);
        Assert.Equal((false, 1, 0), (game.Game.IsPaused, Clock.TimeScale, Breaks.InsertScreenRoot.ChildCount));
        Assert.InRange(Breaks.GetTimeNow(), 89, 90);
    }

    [Fact]
    public void NoBreakOpensWithoutAGameOrBeforeLevelSeven()
    {
        using var game = Playthrough.InLevel(6);
        Breaks.Data.Advertise = true;
        foreach (var play in (IGame?[])[null, game.Game])
        {
            Breaks.TransitionInsertData(isActive: true, isMergeEnd: false, play);
            Breaks.CheckShowPanel();
            Assert.Equal((1, 0), (Clock.TimeScale, Breaks.InsertScreenRoot.ChildCount));
        }
    }
}

using Vantrel.Game.Core.State;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Careers;

/// <summary>A player who goes from level to level by taps alone, takes what is given and declines what is for sale.</summary>
internal sealed class Career(Playthrough game)
{
    private const double Pace = 0.15;
    private const double LongestInterlude = 90;

    /// <summary>Of the controls that take taps, the earliest in this list is chosen.</summary>
    private static readonly string[] _answers = ["Accept", "Start", .. Prompts.WaysOn, "Lane0/End/Chest", "No thanks"];

    private readonly Robot _robot = new(game) { SecondsPerTap = Pace };

    public static string[] Props => [ItemNames.BoxAdder, ItemNames.Magnifier, ItemNames.Agitator, ItemNames.Magnet, ItemNames.Stopwatch];

    public Diary Diary { get; } = new Diary().Attach();

    public int Gold => game.Player.QueryItemCount(ItemNames.GoldCoins);

    private int GoldAndProps => Gold + Props.Sum(game.Player.QueryItemCount);

    private bool IsAtLevelStart => game.Route?.EndsWith("/SelectBoosters") == true && game.CanTap("Play");

    private bool IsPlaying => game.Game is { IsStarted: true, IsVictory: false, IsFailed: false };

    /// <summary>Answers whatever waits until the condition holds.</summary>
    public void AnswerUntil(Func<bool> isDone)
    {
        for (var end = Clock.RealTime + LongestInterlude; !isDone(); game.Run(0.25))
        {
            Assert.True(Clock.RealTime < end, $"Level {game.Player.MainGameLevel} leads nowhere. {game}");
            if (_answers.FirstOrDefault(game.CanTap) is { } answer)
                game.Tap(answer);
        }
    }

    /// <summary>An offer may pop up a moment after the home screen has begun to take taps, so it has to stay free for a while.</summary>
    public void GoHome()
    {
        do
        {
            AnswerUntil(() => game.CanTap(Prompts.HomePlay));
            game.Run(2);
        }
        while (!game.CanTap(Prompts.HomePlay));
    }

    public void GoToLevelStart()
    {
        AnswerUntil(() => IsAtLevelStart || game.CanTap(Prompts.HomePlay));
        if (IsAtLevelStart)
            return;
        game.Tap(Prompts.HomePlay);
        AnswerUntil(() => IsAtLevelStart);
    }

    public void StartLevel(params string[] boosters)
    {
        GoToLevelStart();
        Array.ForEach(boosters, Choose);
        game.Tap("Play");
        AwaitPlay();
    }

    /// <summary>A player who has none left watches an ad for one.</summary>
    private void Choose(string booster)
    {
        game.Tap(booster);
        game.Run(1);
        if (IsAtLevelStart)
            return;
        foreach (var tap in (string[])["Free", "Continue", booster])
            game.Tap(tap);
    }

    /// <summary>Until the level runs and no dialog, not even a fading one, hides the pile.</summary>
    public void AwaitPlay() => AnswerUntil(() => IsPlaying && !game.Game!.IsPaused && Tactics.NextTap(game.Game) is not null);

    /// <summary>Takes the magic items as soon as a set of them can be seen, since a level can be won without them.</summary>
    public void Win()
    {
        while (IsPlaying)
        {
            _robot.TapUntil(() => !IsPlaying || MagicSetInSight().Length > 0);
            foreach (var item in MagicSetInSight())
            {
                if (BoardSight.Find(item.Node) is { } point)
                    game.TapAt(point);
                game.Run(Pace);
            }
        }

        Assert.True(game.Game!.IsVictory, $"Level {game.Game.Level.Identifier} is lost. {game}");
        AnswerUntil(() => game.Route?.StartsWith("/GameVictory") == true);
    }

    public void Restart(TimeSpan away)
    {
        game.Restart(away);
        Diary.Attach();
    }

    public void BuyThePackOnTopOfTheShop()
    {
        game.Tap("Shop");
        game.Run(1);
        var card = Scenes.First<MarketController>()!.ListView.Node.AllBelow<BasicBundleController>()
            .First(card => card.Bundle is { Currency: Currency.Money, Category: not BundleCategory.RemoveADOrPack });
        var afterwards = GoldAndProps + card.Bundle!.Products.Where(goods => goods.Things <= Things.Timer).Sum(goods => goods.Amount);
        game.TapAt(Sight.Middle(card.Node.GetBelow<Button>()!));
        foreach (var tap in (string[])["StandInSheet/Buy", "Collect", "Home"])
            game.Tap(tap);
        Assert.Equal(afterwards, GoldAndProps);
        Assert.Contains("vtr_purchase_success", game.Events);
    }

    public void AssertTheScreenShowsWhatIsSaved()
    {
        game.Run(1.5);
        var saved = new JsonStorage<Player>(Store.PlayerKey).Data;
        Assert.Equal(
            $"{saved.MainGameLevel}: {saved.QueryItemCount(ItemNames.GoldCoins)}, {string.Join(' ', Props.Select(saved.QueryItemCount))}",
            $"{game.Shown.MainLevel.Value}: {game.Shown.Gold.Count.Value}, "
            + string.Join(' ', Props.Select(prop => game.Shown.MatchProps(prop).Count.Value)));
    }

    private Entity[] MagicSetInSight() => game.Game is { } play && IsPlaying && play.CollectionSlot.CollectedCount <= 3
        ? play.Collectables().Where(item => item is MagicEntity).ByKind()
            .Select(kind => kind.Cast<Entity>().Where(item => BoardSight.Find(item.Node) is not null).Take(3).ToArray())
            .FirstOrDefault(set => set.Length == 3) ?? []
        : [];
}

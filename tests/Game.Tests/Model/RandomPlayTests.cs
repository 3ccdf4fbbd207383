/*
 * Plays one long random game per seed and checks the board's bookkeeping after each of 250 moves.
 * A won board is dealt again, a lost one is usually revived, and otherwise any move is tried, even
 * on a paused or lost game. At the end the game is unpaused and played until it is won, which
 * shows that no sequence of moves left it stuck.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;

namespace Vantrel.Game.Tests.Model;

/// <summary>Whatever a player does, in whatever order, the books must balance and the level must stay winnable.</summary>
public sealed class RandomPlayTests
{
    public static TheoryData<int> Seeds => [.. Enumerable.Range(1, 24)];

    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_item_is_lost_or_doubled_and_each_end_is_announced_once(int seed)
    {
        using var board = new Board(seed);
        for (var win = Rng.Int(0, 6); win > 0; win--)
            Director.Instance.Store.Player.AddWizardHatLevel();
        board.Start(Rng.Int(2, 25), AnyTile());

        for (var move = 0; move < 250; move++)
        {
            // A won board has no moves left, so it must be retried; any other is retried about
            // once in a hundred moves.
            if (board.Game.IsVictory || Rng.Value < 0.01f)
                RetryWithAnotherTile(board);
            else if (board.Game.IsFailed && Rng.Value < 0.6f)
                Revive(board);
            else
                MakeAnyMove(board);
            CheckTheBooks(board);
        }

        board.Game.IsPaused = false;
        board.PlayToVictory();
        Assert.Single(board.Heard.OfType<Victory>());
    }

    private static string AnyTile() => Rng.Choice(Database.Resolve<MagicTilesData>().FullTileSet);

    private static void RetryWithAnotherTile(Board board)
    {
        board.Tiles.SetMagicNames(AnyTile());
        board.Retry();
    }

    private static void Revive(Board board)
    {
        board.Revive();
        // The game is no longer failed after a revive, so the old GameOver has to go or
        // CheckTheBooks would count one where it expects none.
        board.Heard.Clear();
    }

    private static void MakeAnyMove(Board board)
    {
        var game = board.Game;
        // The arms are tried in order, so each one's share is the gap to the bound before it:
        // eight numbers tap, four run the magnifier. Entities also holds collected and merged
        // items, so taps may hit those too. The time cut is capped by the seconds left and is zero
        // while the game is halted.
        Action move = Rng.Int(0, 19) switch
        {
            < 8 => () => board.Tap(Rng.Choice([.. game.Entities.Values.Cast<NormalEntity>()])),
            < 12 => () => board.Magnifier().Execute(),
            < 13 => board.TapTile,
            < 14 => () => new Agitator(() => [.. game.Entities.Values]).Execute(),
            < 15 => () => new RemovePairs(game.Removables, item => Abduct(game, item)) { CollectCount = 1 }.Execute(),
            < 16 => () => game.GetComponent<ICountdown>()!.DecreaseTime(game.IsHalted() ? 0 : Math.Min(40, board.Seconds)),
            < 18 => () => game.IsPaused = Rng.Value < 0.2f,
            _ => () => board.Host.Step(Rng.Float(0, 0.4f)),
        };
        move();
    }

    private static bool Abduct(IGame game, IRemovable item)
    {
        item.OnRemove();
        return game.Remove(item);
    }

    private static void CheckTheBooks(Board board)
    {
        var game = board.Game;
        ICollectable[] left = [.. board.InBox, .. board.Bar.CreateSnapshot()];

        Assert.Distinct(left);
        // Merged items stay in Entities, three per match. With 15 items and two matches, nine must
        // be left.
        Assert.Equal(game.Entities.Count, left.Length + 3 * game.MatchNum);
        // The level can only be won while each kind left is a multiple of three, counting box and
        // bar together.
        Assert.All(left.ByKind(), kind => Assert.Equal(0, kind.Count() % 3));
        Assert.All(left.Cast<NormalEntity>(), item => Assert.True(item.IsMatchable && item.Node.ActiveInHierarchy));
        Assert.All(board.InBox, item => Assert.Same(board.Container, item.Node.Parent));
        Assert.Equal(left.Length == 0 ? 1 : 0, board.Heard.OfType<Victory>().Count());
        Assert.Equal(game.IsFailed ? 1 : 0, board.Heard.OfType<GameOver>().Count());
        // Only a lost game may have a full bar.
        Assert.True(game.IsFailed || board.Bar.CollectedCount < board.Bar.Capacity);
    }
}

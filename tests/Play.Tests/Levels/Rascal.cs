/*
 * Plays by seeded dice: Act draws a deed, carries it out, lets the game run for a drawn pause and
 * revives if the level was lost. One Random serves all the draws, so an added or reordered draw
 * changes everything that follows for a given seed.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Levels;

/// <summary>
/// A player who does everything at the wrong moment: taps in bursts, slides, uses props, pauses and restarts amid effects.
/// </summary>
internal sealed class Rascal(Playthrough game, int seed)
{
    private static readonly string[] _props = [ItemNames.Magnifier, ItemNames.Agitator, ItemNames.BoxAdder];
    private static readonly double[] _pauses = [0.02, 0.02, 0.05, 0.1, 0.2, 0.3, 0.6];

    private readonly Random _dice = new(seed);

    /// <summary>
    /// Read anew at each use, so the moves follow whichever game the playthrough holds at that
    /// moment.
    /// </summary>
    private IGame Play => game.Game!;

    public void Act()
    {
        // The bounds are cumulative: a roll of 75 passes 72 and falls under 80, so it slides,
        // which happens in 8 of 100 rolls. Only 98 and 99 restart.
        Action deed = _dice.Next(100) switch
        {
            < 35 => () => TapAny(Play.Collectables().OfType<MagicEntity>()),
            < 50 => () => TapAny(Play.Collectables().Cast<Entity>()),
            < 72 => () => game.Robot.Tap(),
            < 80 => Slide,
            < 89 => () => TapIfOffered(_props[_dice.Next(_props.Length)]),
            < 94 => WaitForTheHint,
            < 98 => PauseAndGoOn,
            _ => Restart,
        };
        deed();
        game.Run(_pauses[_dice.Next(_pauses.Length)]);
        ReviveIfLost();
    }

    public void ReviveIfLost()
    {
        if (!Play.IsFailed)
            return;
        game.Tap("ReviveForGold");
        game.RunUntil(() => !Play.IsHalted());
    }

    /// <summary>
    /// Shuffles the items by drawn keys and takes the first one that can be seen; null if there are
    /// none or all are hidden.
    /// </summary>
    private Vector2? PointOfAny(IEnumerable<Entity> items) =>
        items.OrderBy(_ => _dice.Next()).Select(item => BoardSight.Find(item.Node)).FirstOrDefault(point => point is not null);

    private void TapAny(IEnumerable<Entity> items)
    {
        if (PointOfAny(items) is { } point)
            game.TapAt(point);
    }

    private void Slide()
    {
        var items = Play.Collectables().Cast<Entity>();
        // The two ends are drawn independently and may be the same item. Without a visible item
        // there is no slide.
        if ((PointOfAny(items), PointOfAny(items)) is not ({ } from, { } to))
            return;
        InputQueue.Current.Press(from);
        game.Run(0.1);
        InputQueue.Current.Move(to);
        game.Run(0.1);
        InputQueue.Current.Release(to);
        game.Run();
    }

    private void TapIfOffered(string button)
    {
        if (game.CanTap(button))
            game.Tap(button);
    }

    /// <summary>Waits just long enough for the hint to begin, so that the next move comes while its items are still rising.</summary>
    private void WaitForTheHint() => game.Run(3.05);

    private void PauseAndGoOn()
    {
        game.Tap("Pause");
        game.Tap("Continue");
        TapOnUntil(() => !Play.IsPaused);
    }

    private void Restart()
    {
        game.Tap("Pause");
        game.Tap("Restart");
        TapOnUntil(() => game.CanTap("Play"));
        game.Tap("Play");
        TapOnUntil(() => Play is { IsStarted: true, IsGivenUp: false });
    }

    /// <summary>Closes adverts and confirms the restart until the condition holds.</summary>
    private void TapOnUntil(Func<bool> isDone) => game.RunUntil(() =>
    {
        // While an advert can be closed, it goes first, even on the confirmation. The tap comes
        // before the condition is tested, and a button that is not offered is skipped.
        TapIfOffered(game.Route == "/RestartConfirm" && !game.CanTap("CloseAd") ? "Restart" : "CloseAd");
        return isDone();
    });
}

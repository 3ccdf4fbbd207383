using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Lets a tester shorten a level: by a tap on any item, or by clearing away all kinds but one.</summary>
public sealed class DebugLogic : GameLogic
{
    protected override void Join(IGame game)
    {
        game.On<ClickEntity>(_ => Click(game));
        game.On<NextLevel>(_ => KeepOneKind(game));
    }

    private static void Click(IGame game)
    {
        if (game.Collectables().OfType<IClickable>().FirstOrDefault() is not { } item)
            return;
        game.Stage.Spotlight(null);
        game.Click(item);
    }

    private static void KeepOneKind(IGame game)
    {
        // Not after a loss, since a revive expects the slot bar to be full. Nor while the broom holds items,
        // since they would come back after the rest of their sets was removed.
        if (!game.IsStarted || game.IsFailed || game.Stage.ExpectsItems.Value)
            return;
        if (game.Collectables().LargestKind().Length < Level.SetSize)
            return;
        var kinds = game.Removables().Where(item => item.IsRemovable).ByKind().OrderByDescending(kind => kind.Count());
        // The largest kind stays, cut down to whole sets, because its items in the slot bar are removed below as well.
        Remove(game, [.. kinds.SelectMany((kind, rank) => rank > 0 ? kind : kind.Take(kind.Count() % Level.SetSize))]);
        IRemovable[] collected = [.. game.CollectionSlot.CreateSnapshot().OfType<IRemovable>()];
        game.CollectionSlot.Reset();
        Remove(game, [.. collected, .. RestOfTheirSets(game, collected)]);
    }

    /// <summary>
    /// The items on the board that can no longer make a full set once the collected ones are gone.
    /// This matters for magic items, which otherwise stay on the board.
    /// </summary>
    private static IEnumerable<IRemovable> RestOfTheirSets(IGame game, IRemovable[] collected) =>
        game.Collectables().OfType<IRemovable>().ByKind()
            .Where(kind => collected.Any(item => item.Identifier == kind.Key))
            .SelectMany(kind => kind.Take(kind.Count() % Level.SetSize));

    private static void Remove(IGame game, IRemovable[] items)
    {
        foreach (var item in items)
        {
            game.Remove(item);
            item.OnRemove();
            (item as Entity)?.Node.SetActive(false);
        }
    }
}

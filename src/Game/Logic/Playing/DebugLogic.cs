using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Messages.Cheats;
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
        // A revive needs the full slot bar, and items that the broom still holds would come back without their sets.
        if (!game.IsStarted || game.IsFailed || game.Stage.ExpectsItems.Value)
            return;
        if (game.Collectables().LargestKind().Length < Level.SetSize)
            return;
        var kinds = game.Removables().Where(item => item.IsRemovable).ByKind().OrderByDescending(kind => kind.Count());
        // Of the kind that stays only whole sets may: those of its items that are in the slot bar go too.
        Remove(game, [.. kinds.SelectMany((kind, rank) => rank > 0 ? kind : kind.Take(kind.Count() % Level.SetSize))]);
        IRemovable[] collected = [.. game.CollectionSlot.CreateSnapshot().OfType<IRemovable>()];
        game.CollectionSlot.Reset();
        Remove(game, [.. collected, .. RestOfTheirSets(game, collected)]);
    }

    /// <summary>Magic items stay on the board, but not those that could only have merged with one from the slot bar.</summary>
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

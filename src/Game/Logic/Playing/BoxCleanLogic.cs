using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Lets the items that the broom sweeps back into the box take their usual size there.</summary>
public sealed class BoxCleanLogic : GameLogic
{
    protected override void Join(IGame game) => game.On<BoxCleanerMessage>(OnCleaned);

    private static void OnCleaned(BoxCleanerMessage message)
    {
        foreach (var item in message.CleanedEntities.OfType<IFocusable>())
            item.SetDefaultScale(EntityFocusData.Default);
    }
}

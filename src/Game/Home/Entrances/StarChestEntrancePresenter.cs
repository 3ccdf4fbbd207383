/*
 * Gives the base class the saved StarChestProgress and the reactive StarChest, which are named
 * differently in their stores but have to describe one chest.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Entrances;

public sealed class StarChestEntrancePresenter : ChestEntrancePresenter
{
    protected override void UpdatePresentation() => Present(GetStarChest());

    private static Chest GetStarChest() => Director.Instance.Store.Player.StarChestProgress;

    protected override ChestPresentation GetPresentation() => ReactStore.Store.Instance.Player.StarChest;
}

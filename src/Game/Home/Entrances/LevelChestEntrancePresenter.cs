/*
 * Gives the base class the saved level chest and its reactive presentation, which come from
 * separate stores and have to describe the same chest.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Entrances;

public sealed class LevelChestEntrancePresenter : ChestEntrancePresenter
{
    protected override void UpdatePresentation() => Present(GetLevelChest());

    private static Chest GetLevelChest() => Director.Instance.Store.Player.LevelChest;

    protected override ChestPresentation GetPresentation() => ReactStore.Store.Instance.Player.LevelChest;
}

/*
 * Copies a saved chest's counters into a reactive presentation on each enable, then binds the
 * entrance to it. Subclasses choose the chest: UpdatePresentation has to call Present with the
 * saved one, and GetPresentation has to return its reactive counterpart.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.HomePage;

namespace Vantrel.Game.Home.Entrances;

/// <summary>Shows a saved chest on its entrance whenever it is enabled.</summary>
public abstract class ChestEntrancePresenter : Component
{
    public required ChestEntrance ChestEntrance { get; set; }

    protected override void OnEnable()
    {
        UpdatePresentation();
        BindPresentation();
    }

    protected abstract void UpdatePresentation();

    protected void Present(Chest chest)
    {
        GetPresentation().SetCount(chest.CanUnlockCount);
        GetPresentation().SetProgress(chest.OverflowValue, chest.UnlockRequired);
    }

    private void BindPresentation() => ChestEntrance.Bind(GetPresentation());

    protected abstract ChestPresentation GetPresentation();
}

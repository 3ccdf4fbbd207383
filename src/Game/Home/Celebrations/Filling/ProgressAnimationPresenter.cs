using Vantrel.Game.Home.ChestEntrances;

namespace Vantrel.Game.Home.Celebrations.Filling;

/// <summary>Lets a celebration's timeline redraw a chest entrance.</summary>
public sealed class ProgressAnimationPresenter : Component
{
    public required CollectChestPresenterProxy CollectChestPresenter { get; init; }

    public void NewChest(int count) => CollectChestPresenter.UpdateDisplay(new ChestResponse(count, 0));
}

/*
 * Turns a chest's numbers into display values, by the same path for the first show and later
 * updates.
 */
namespace Vantrel.Game.Home.ChestEntrances;

/// <summary>While a chest is ready, its ring is full.</summary>
public sealed class CollectChestPresenter(CollectChestPresentation presentation) : ICollectChestPresenter
{
    public void Show(ChestResponse response) => UpdateDisplay(response);

    public void UpdateDisplay(ChestResponse response)
    {
        presentation.IsReady = response.Count > 0;
        presentation.Count = $"{response.Count}";
        // With one chest ready and 0.4 of the next, the ring shows 1, not 0.4.
        presentation.Progress = presentation.IsReady ? 1 : response.Progress;
        presentation.Update();
    }
}

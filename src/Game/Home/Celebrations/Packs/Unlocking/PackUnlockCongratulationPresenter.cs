/*
 * Loads the pack bar's content and translates the response into presentation state, with Update
 * last so that no half-filled state is announced.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public sealed class PackUnlockCongratulationPresenter(
    IPackUnlockCongratulationLoader loader, PackUnlockCongratulationPresentation presentation)
    : IPackUnlockCongratulationPresenter
{
    public void OnCongratulation(PackUnlockResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.IsPlaying = true;
        // Dividing as float keeps the share: 3 levels of 4 give 0.75, not 0.
        presentation.Progress = (float)response.Progress / response.UnlockCost;
        presentation.HideProgressBar = response is { IsUnlocked: true, NextPackLevel: <= 0 };
        // An unlocked pack always asks for a reset, even when the bar is also hidden.
        presentation.ResetProgressBar = response.IsUnlocked;
        presentation.NextPackLevel = response.NextPackLevel;
        presentation.Update();
    }

    public void Close() => loader.UnloadAfterStop();
}

/*
 * Turns a response about pack progress into the state that the bar's animation needs. The
 * presenter loads the content, sets the fields and calls Update last, so that observers are told
 * once the set is complete.
 */
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Packs;

public interface IPackUnlockCongratulationPresenter
{
    void OnCongratulation(PackUnlockResponse response);

    void Close();
}

public sealed class PackUnlockCongratulationPresenter(IPackUnlockCongratulationLoader loader, PackUnlockCongratulationPresentation presentation)
    : IPackUnlockCongratulationPresenter
{
    public void OnCongratulation(PackUnlockResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.IsPlaying = true;
        // The cast keeps the fraction: 2 levels of 5 give 0.4, where integer division would give
        // 0.
        presentation.Progress = (float)response.Progress / response.UnlockCost;
        // Hides the bar only if the pack is complete and no other follows: an unlocked pack with
        // next level 0 hides it, one with 30 does not.
        presentation.HideProgressBar = response is { IsUnlocked: true, NextPackLevel: <= 0 };
        presentation.ResetProgressBar = response.IsUnlocked;
        presentation.NextPackLevel = response.NextPackLevel;
        presentation.Update();
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class PackUnlockCongratulationPresentation : ObservablePresentation<PackUnlockCongratulationPresentation>
{
    public bool IsPlaying { get; set; }

    /// <summary>The share of the bar that is added.</summary>
    public float Progress { get; set; }

    public bool HideProgressBar { get; set; }

    public bool ResetProgressBar { get; set; }

    public int NextPackLevel { get; set; }

    protected override PackUnlockCongratulationPresentation Presentation => this;
}

/*
 * Drives the pack's opening as a one-way run of three flags. Executing the plan sets the first,
 * and each tap checks the flag before its own, so an early tap returns before it reaches the
 * presenter. Nothing here sets a flag back to false, so an instance that has run stays in its last
 * stage.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Packs;

/// <summary>Lets the player unwrap a new pack with one tap and put it away with another. Taps out of turn are ignored.</summary>
public sealed class PackOpenCongratulationInteractor(
    IPackOpenCongratulationPresenter presenter, ICongratulationPlayQueueGateway queues, IPackCongratulationGateway gateway)
    : AwaitCongratulationInteractor(queues), IPackOpenCongratulationInteractor
{
    public bool IsCongratulated { get; private set; }

    public bool IsOpened { get; private set; }

    public bool IsContinued { get; private set; }

    /// <summary>
    /// A pack that has gained progress but is not unlocked plans no opening.
    /// </summary>
    protected override bool NeedCongratulations() => gateway.GetCurrentPack().IsUnlocked;

    protected override int GetPlanPriority() => StepPriority.PackOpen;

    protected override void OnPlanExecute()
    {
        IsCongratulated = true;
        presenter.OnCongratulation();
    }

    public void TapToOpen()
    {
        if (!IsCongratulated)
            return;

        IsOpened = true;
        presenter.OnTapToOpen();
    }

    public void TapToContinue()
    {
        if (!IsOpened)
            return;

        IsContinued = true;
        presenter.OnTapToContinue();
    }

    protected override void OnPlanComplete() => presenter.Close();
}

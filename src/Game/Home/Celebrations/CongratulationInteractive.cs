/*
 * Locks and unlocks the home screen's controls through one shared flag. The trigger controller
 * calls Disable at its start if the last game record is still to be celebrated. The queue later
 * runs the interactor's step, which sets the flag back. The presenter writes the flag, and the
 * view applies it to the home screen's group.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// The home screen's own controls are locked while a celebration plays over them. This last step of every celebration unlocks them.
/// </summary>
public sealed class CongratulationInteractiveController
    : SingleScopeController<ICongratulationInteractiveInteractor>, ICongratulationController
{
    public void Congratulate() => Requester.Congratulate();
}

public interface ICongratulationInteractiveInteractor : ICongratulationInteractor
{
    /// <summary>Locks the home screen until this step runs.</summary>
    void Disable();
}

/// <summary>
/// Disable works outside the plan and takes effect at once, while unlocking waits for the step's
/// turn in the queue.
/// </summary>
public sealed class CongratulationInteractiveInteractor(
    ICongratulationPlayQueueGateway queues, ICongratulationInteractivePresenter presenter)
    : EndingCongratulationInteractor(queues), ICongratulationInteractiveInteractor
{
    public void Disable() => presenter.DisableOtherInteractable();

    /// <summary>
    /// Holds for a win and a loss alike, because the controls were locked in both cases.
    /// </summary>
    protected override bool NeedCongratulations() => true;

    protected override int GetPlanPriority() => StepPriority.Interactive;

    protected override void OnPlanExecute()
    {
        presenter.EnableOtherInteractable();
        // Nothing is left to wait for after unlocking, so no view or player has to end this step.
        Complete();
    }
}

public interface ICongratulationInteractivePresenter
{
    void DisableOtherInteractable();

    void EnableOtherInteractable();
}

public sealed class CongratulationInteractivePresenter(CongratulationInteractivePresentation presentation)
    : ICongratulationInteractivePresenter
{
    public void DisableOtherInteractable() => presentation.OtherInteractable.Value = false;

    public void EnableOtherInteractable() => presentation.OtherInteractable.Value = true;
}

public sealed class CongratulationInteractivePresentation : IDisposable
{
    /// <summary>
    /// Starts as true, so a home screen with nothing to celebrate is never locked by this flag.
    /// </summary>
    public Value<bool> OtherInteractable { get; } = new(true);

    public void Dispose() => OtherInteractable.Dispose();
}

public sealed class CongratulationInteractiveView : UIView<CongratulationInteractivePresentation>
{
    public required Group HomeViewCanvasGroup { get; init; }

    /// <summary>
    /// The subscription is returned so that the base view can own it.
    /// </summary>
    protected override IDisposable OnSubscribe(CongratulationInteractivePresentation presentation) =>
        presentation.OtherInteractable.SubscribeToInteractable(HomeViewCanvasGroup);
}

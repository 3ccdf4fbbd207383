/*
 * Plans a step that shows the next level's panel when the last level filled no chest. The
 * interactor starts it through the presenter, and the controller ends it once the panel is
 * reported as shown.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Closing;

public interface ICongratulationsFinishInteractor : ICongratulationInteractor;

/// <summary>Leads on to the next level, unless the last one brought a chest.</summary>
public sealed class NextLevelPanelInteractor(ICongratulationPlayQueueGateway queues, INextLevelPanelPresenter presenter, ICongratulationPrizesGateway prizes)
    : EndingCongratulationInteractor(queues), ICongratulationsFinishInteractor
{
    protected override bool NeedCongratulations() => !prizes.HaveNewPrizes();

    protected override int GetPlanPriority() => StepPriority.NextLevelPanel;

    /// <summary>
    /// Does not complete the step: that is left to OnNextLevelPanelShow, without which the step
    /// would stay open.
    /// </summary>
    protected override void OnPlanExecute() => presenter.Show();
}

public sealed class CongratulationFinishController : SingleScopeController<ICongratulationsFinishInteractor>, ICongratulationController
{
    public void Congratulate() => Requester.Congratulate();

    public void OnNextLevelPanelShow() => Requester.Complete();
}

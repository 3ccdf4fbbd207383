using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

/// <summary>Leads on to the next level, unless the last one brought a chest.</summary>
public sealed class NextLevelPanelInteractor(
    ICongratulationPlayQueueGateway queues, INextLevelPanelPresenter presenter, ICongratulationPrizesGateway prizes)
    : EndingCongratulationInteractor(queues), ICongratulationsFinishInteractor
{
    protected override bool NeedCongratulations() => !prizes.HaveNewPrizes();

    protected override int GetPlanPriority() => StepPriority.NextLevelPanel;

    protected override void OnPlanExecute() => presenter.Show();
}

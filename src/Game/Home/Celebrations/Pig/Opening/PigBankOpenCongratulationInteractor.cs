using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

/// <summary>Shows the piggy bank's dialog when it is first fed, first half full and first full.</summary>
public sealed class PigBankOpenCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IPigBankOpenCongratulationPresenter presenter)
    : AwaitCongratulationInteractor(queues), IPigBankOpenCongratulationInteractor
{
    /// <summary>Finds the first notice that is due and marks it as shown right away. A level brings one notice at most.</summary>
    protected override bool NeedCongratulations()
    {
        var bank = PigBankManager.Default;
        Action? markShown = bank switch
        {
            { IncrementAmount: <= 0 } => null,
            { IsFirstSettle: true } => bank.MarkSettlement,
            { IsFirstOverHalf: true } => bank.MarkFirstOverHalf,
            { IsFirstFull: true } => bank.MarkFirstFull,
            _ => null,
        };
        markShown?.Invoke();
        return markShown != null;
    }

    protected override int GetPlanPriority() => StepPriority.PigBankOpen;

    protected override void OnPlanExecute() => presenter.OnCongratulation();

    protected override void OnPlanComplete() => presenter.Close();
}

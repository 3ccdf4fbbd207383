/*
 * Plans the coin drop when the bank's increment is above zero, and plays it from a snapshot taken
 * anew on execution. The presenter receives the full amount, the balance before the coins and the
 * coins themselves.
 */
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Pig;

/// <summary>What a level has put into the piggy bank.</summary>
public sealed record CongratulationPigBank(int Progress, int IncrementAmount)
{
    /// <summary>
    /// Each read builds a new snapshot from the manager, so two reads can differ if the bank
    /// changes between them.
    /// </summary>
    public static CongratulationPigBank Current => new(PigBankManager.Default.Progress, PigBankManager.Default.IncrementAmount);
}

public sealed record CongratulationPigBankResponse(int UnlockRequired, int PreviousProgressValue, int AddProgressValue);

/// <summary>Drops the level's coins into the piggy bank.</summary>
public sealed class PigBankCongratulationInteractor(ICongratulationPlayQueueGateway queues, IPigBankCongratulationPresenter presenter)
    : AutomaticCongratulationInteractor(queues), IPigBankCongratulationInteractor
{
    protected override bool NeedCongratulations() => CongratulationPigBank.Current.IncrementAmount > 0;

    protected override int GetPlanPriority() => StepPriority.PigBank;

    protected override bool NeedAwait() => true;

    protected override void OnPlanExecute()
    {
        var (progress, added) = CongratulationPigBank.Current;
        // Progress already contains the increment, so the fill starts at the difference: a balance
        // of 120 with 20 added starts at 100.
        presenter.OnCongratulation(new(PigBankManager.FullAmount, progress - added, added));
    }

    protected override void OnPlanComplete() => presenter.Close();
}

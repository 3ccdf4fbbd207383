/*
 * Listens for the dialog's close message while enabled, and passes the first one on as the step's
 * completion.
 */
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

/// <summary>Ends the step the first time that the piggy bank's dialog closes.</summary>
public sealed class PigBankOpenCongratulationController : CongratulationController<IPigBankOpenCongratulationInteractor>
{
    private readonly SerialSlot _subscription = new();

    protected override void OnEnable() => _subscription.Current = Broker.Default.Subscribe<PigBankCloseMessage>(_ =>
    {
        // Unsubscribing comes before the signal, so that a later close message cannot complete the
        // step again.
        _subscription.Clear();
        OnCompleteSignalReceive();
    });

    protected override void OnDisable() => _subscription.Clear();
}

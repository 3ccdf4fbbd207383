/*
 * Compares the last record's id with the one saved at the last trigger, so repeated calls for the
 * same record do nothing.
 */
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.Triggering;

/// <summary>Starts the celebrations once for each game record.</summary>
public sealed class CongratulationsInteractor(
    ICongratulationsTrigger trigger, IGameRecordGateway recordGateway, ICongratulationsGateway congratulationsGateway)
    : ICongratulationsInteractor
{
    public void Trigger()
    {
        if (IsTriggered())
            return;

        var record = recordGateway.GetLastGameRecord();
        // Saved before the signal goes out, so IsTriggered is already true for whatever the signal
        // starts.
        congratulationsGateway.SetLastTriggerId(record.Id);
        trigger.Set(record.IsWin);
    }

    public bool IsTriggered() => recordGateway.GetLastGameRecord().Id == congratulationsGateway.GetLastTriggerId();
}

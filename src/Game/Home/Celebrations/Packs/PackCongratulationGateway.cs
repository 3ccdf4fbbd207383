/*
 * Builds the pack's state from the last game record. Nothing is cached, so each call reflects the
 * record as it then stands.
 */
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.Packs;

/// <summary>What the last level did for the next pack.</summary>
public sealed record CongratulationPack(bool IsUnlocked, int Progress, int LevelId)
{
    /// <summary>
    /// Progress of 0 or less counts as none.
    /// </summary>
    public bool HasProgress => Progress > 0;
}

public sealed class PackCongratulationGateway(IGameRecordGateway recordGateway) : IPackCongratulationGateway
{
    public CongratulationPack GetCurrentPack()
    {
        var record = recordGateway.GetLastGameRecord();
        return new(record.IsPackUnlocked, record.PackProgress, record.LevelId);
    }
}

/*
 * Goes by the last game record alone, where one chest of either kind is enough: counts of 0 and 1
 * give true, 0 and 0 false.
 */
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.Closing;

/// <summary>Tells whether the last level has filled any chest.</summary>
public sealed class CongratulationPrizesGateway(IGameRecordGateway recordGateway) : ICongratulationPrizesGateway
{
    /// <summary>
    /// The var pattern serves to read the record once for both tests.
    /// </summary>
    public bool HaveNewPrizes() => recordGateway.GetLastGameRecord() is var record && (HasLevelChest(record) || HasStarsChest(record));

    public static bool HasLevelChest(GameRecord record) => record.LevelChestCount > 0;

    public static bool HasStarsChest(GameRecord record) => record.StarsChestCount > 0;
}

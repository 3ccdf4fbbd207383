/*
 * Turns the chest counts of the last game record into unlocked flags, reading the record anew on
 * each call and leaving caching to the caller.
 */
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationGateway(IGameRecordGateway recordGateway) : INewChestCongratulationGateway
{
    public CongratulationNewChest GetLevelChest() =>
        CongratulationNewChest.CreateInstance(recordGateway.GetLastGameRecord().LevelChestCount);

    public CongratulationNewChest GetStarsChest() =>
        CongratulationNewChest.CreateInstance(recordGateway.GetLastGameRecord().StarsChestCount);
}

using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public interface INewChestCongratulationGateway
{
    CongratulationNewChest GetLevelChest();

    CongratulationNewChest GetStarsChest();
}

public sealed class NewChestCongratulationGateway(IGameRecordGateway recordGateway) : INewChestCongratulationGateway
{
    public CongratulationNewChest GetLevelChest() => CongratulationNewChest.CreateInstance(recordGateway.GetLastGameRecord().LevelChestCount);

    public CongratulationNewChest GetStarsChest() => CongratulationNewChest.CreateInstance(recordGateway.GetLastGameRecord().StarsChestCount);
}

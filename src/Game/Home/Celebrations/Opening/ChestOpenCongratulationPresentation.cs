using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records.Entities;

namespace Vantrel.Game.Home.Celebrations.Opening;

public sealed record CongratulationChestRewardResponse(ChestReward? ChestReward);

/// <summary>What the two chests hold. It never announces a change: a reward view reads it once, when it subscribes.</summary>
public sealed class ChestOpenCongratulationPresentation : ObservablePresentation<ChestOpenCongratulationPresentation>
{
    public ChestReward? StarChestReward { get; set; }

    public ChestReward? LevelChestRewards { get; set; }

    protected override ChestOpenCongratulationPresentation Presentation => this;
}

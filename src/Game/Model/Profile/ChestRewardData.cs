using Vantrel.Game.Model.Rewards;

namespace Vantrel.Game.Model.Profile;

/// <summary>What the next chest will hold. It is kept in memory only.</summary>
public sealed class ChestRewardData
{
    public List<Items.Reward>? ChestItems { get; set; }
}

using static Vantrel.Game.Tracking.SceneForGetPropsAndGold;

namespace Vantrel.Game.Tracking.Desire;

/// <summary>
/// What <see cref="Exp16DataTool"/> does differently for gold and for props: which ways of getting them count as the player's own
/// effort, what share of the amount used comes back in chests, and the wording of the log.
/// </summary>
internal sealed class Resource
{
    /// <summary>The lowest desire for each entry of a list of shares. The last share, which has no bound, is for all below.</summary>
    private static readonly double[] _bounds = [1, 0.8, 0.6, 0.4, 0.2, 0.01];

    public static Resource Gold { get; } = new()
    {
        ActiveScenes = [iapCoin, iapBundle, piggyBank, chestStarDouble, chestLevelDouble, magicRaceDouble, ad],
        GroupBShares = [0.5f, 0.6f, 0.65f, 0.7f, 0.75f, 0.8f, 0.9f],
        OtherShares = [0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f],
        Word = "金币",
        ShortageLine = "金币不足，当前关卡 {0} , {1}, 最新金币不足次数为 {2} ",
        GainLine = "金币获取的场景为 {0}, {1}, 金币获取次数已经记录 ,新的次数为 {2} ",
    };

    public static Resource Props { get; } = new()
    {
        ActiveScenes = [iapBundle, chestStarDouble, chestLevelDouble, magicRaceDouble, ad, gold],
        GroupBShares = [0.6f, 0.7f, 0.75f, 0.75f, 0.8f, 0.85f, 0.9f],
        OtherShares = [0.4f, 0.5f, 0.55f, 0.6f, 0.65f, 0.7f, 0.8f],
        Word = "道具",
        ShortageLine = "道具不足，当前关 {0} ，{1}, 最新的道具不足触发次数 {2} ",
        GainLine = "道具获取的场景为 {0} , {1}, 道具获取次数已经记录,新的次数为 {2} ",
    };

    public required SceneForGetPropsAndGold[] ActiveScenes { get; init; }
    public required float[] GroupBShares { get; init; }
    public required float[] OtherShares { get; init; }
    public required string Word { get; init; }
    public required string ShortageLine { get; init; }
    public required string GainLine { get; init; }

    public float ShareAt(float desire)
    {
        var shares = LocalGroupUtils.IsExp16GroupB() ? GroupBShares : OtherShares;
        return shares[_bounds.Count(bound => desire < bound)];
    }

    public string PayoutLine(float owed, int amount, float left) =>
        $"重新计算前的应发{Word}数量 {owed} ，本次应该发放的{Word}数量为 {amount} ，应发{Word}计算后的值为{left}";
}

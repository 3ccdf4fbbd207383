namespace Vantrel.Game.Shop.Catalogue;

/// <summary>What the experiment on stepped prices changes in the catalogue.</summary>
public static class Exp10BundleDataTool
{
    public const string BeginnerPack = "beginner_2";
    public const int BeginnerPackLevelLimit = 5;

    private static readonly Dictionary<string, (int Gold, int? Props, int? Minutes)> _groupC = new()
    {
        ["coin_2"] = (100, null, null),
        ["coin_4"] = (250, null, null),
        ["coin_8"] = (500, null, null),
        ["coin_16"] = (1200, null, null),
        ["coin_32"] = (2500, null, null),
        ["coin_64"] = (6000, null, null),
        ["pack_10"] = (500, 3, null),
        ["pack_20"] = (1000, 6, 360),
        ["pack_40"] = (2500, 12, 720),
        ["pack_80"] = (6000, 25, 1440),
    };

    internal static void ApplyGroupCAmounts(Bundle bundle)
    {
        if (!_groupC.TryGetValue(bundle.ProductId, out var amounts))
            return;
        foreach (var goods in bundle.Products)
        {
            var amount = goods.Things switch
            {
                Things.Gold => amounts.Gold,
                Things.Magnifier or Things.Mixer or Things.UFO or Things.Timer => amounts.Props,
                Things.UnlimitedPower => amounts.Minutes,
                _ => null,
            };
            goods.UpdateAmount(amount ?? goods.Amount);
        }
    }
}

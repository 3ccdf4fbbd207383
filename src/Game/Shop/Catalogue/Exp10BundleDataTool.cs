/*
 * Overwrites the authored amounts of the listed products with those of group C, as the catalogue
 * takes in each bundle. Products are matched by the enum member's name, so renaming a member
 * breaks its link to the catalogue.
 */
namespace Vantrel.Game.Shop.Catalogue;

/// <summary>The products of the experiment on stepped prices. Their names are the product ids.</summary>
public enum Exp10BCProductId { beginner_2, pack_5, pack_10, pack_20, pack_40, pack_80, coin_2, coin_4, coin_8, coin_16, coin_32, coin_64 }

/// <summary>What the experiment on stepped prices changes in the catalogue.</summary>
public static class Exp10BundleDataTool
{
    public const string BeginnerPack = nameof(Exp10BCProductId.beginner_2);
    public const int BeginnerPackLevelLimit = 5;

    /// <summary>
    /// Null leaves the authored amount alone. Gold must be above 0, or the entry is taken for
    /// missing.
    /// </summary>
    private static readonly Dictionary<Exp10BCProductId, (int Gold, int? Props, int? Minutes)> _groupC = new()
    {
        [Exp10BCProductId.coin_2] = (100, null, null),
        [Exp10BCProductId.coin_4] = (250, null, null),
        [Exp10BCProductId.coin_8] = (500, null, null),
        [Exp10BCProductId.coin_16] = (1200, null, null),
        [Exp10BCProductId.coin_32] = (2500, null, null),
        [Exp10BCProductId.coin_64] = (6000, null, null),
        [Exp10BCProductId.pack_10] = (500, 3, null),
        [Exp10BCProductId.pack_20] = (1000, 6, 360),
        [Exp10BCProductId.pack_40] = (2500, 12, 720),
        [Exp10BCProductId.pack_80] = (6000, 25, 1440),
    };

    internal static void ApplyGroupCAmounts(Bundle bundle)
    {
        // Without a match FirstOrDefault gives a tuple with Gold 0, which the pattern rejects;
        // beginner_2 and pack_5 leave here unchanged.
        if (_groupC.FirstOrDefault(entry => entry.Key.ToString() == bundle.ProductId).Value is not { Gold: > 0 } amounts)
            return;
        foreach (var goods in bundle.Products)
        {
            // For pack_20, gold becomes 1000, each listed prop 6 and unlimited lives 360 minutes.
            // SlotSpace and RemoveAds keep their amounts.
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

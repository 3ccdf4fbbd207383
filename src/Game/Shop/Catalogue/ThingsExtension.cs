namespace Vantrel.Game.Shop.Catalogue;

/// <summary>What holds for each kind of goods.</summary>
public static class ThingsExtension
{
    public static bool IsProps(this Things things) => things is >= Things.SlotSpace and <= Things.Timer;

    public static string GetGoodPrefix(this Things things) => things.IsProps() ? "x" : "";

    /// <summary>What one of them is worth in gold. The removal of ads has no such worth.</summary>
    public static int GoldValue(this Things things) => things switch
    {
        Things.Gold => 1,
        Things.SlotSpace => 90,
        Things.Magnifier => 50,
        Things.Mixer => 30,
        Things.UFO => 100,
        Things.Timer => 80,
        Things.UnlimitedPower => 5,
        _ => throw new ArgumentOutOfRangeException(nameof(things)),
    };
}

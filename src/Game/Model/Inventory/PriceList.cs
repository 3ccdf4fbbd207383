using Vantrel.Game.Core.State;

namespace Vantrel.Game.Model.Inventory;

/// <summary>The gold that one booster costs in a level.</summary>
public static class PriceList
{
    public static int GetPrice(string? name) => name switch
    {
        ItemNames.Magnet => 100,
        ItemNames.Magnifier => 50,
        ItemNames.Agitator => 30,
        ItemNames.BoxAdder => 90,
        ItemNames.Stopwatch => 80,
        _ => throw new ArgumentOutOfRangeException(nameof(name), name, null),
    };
}

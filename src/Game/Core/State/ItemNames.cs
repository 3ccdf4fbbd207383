namespace Vantrel.Game.Core.State;

/// <summary>The names of what a player can own.</summary>
public static class ItemNames
{
    public const string Magnet = "Magnet";
    public const string Stopwatch = "Stopwatch";
    public const string Agitator = "Agitator";
    public const string Magnifier = "Magnifier";
    public const string BoxAdder = "BoxAdder";
    public const string GoldCoins = "GoldCoins";

    /// <summary>Minutes of unlimited lives.</summary>
    public const string Power = "Power";

    /// <summary>The address of the picture that stands for a gain of it. The icon called "Power" is a single life.</summary>
    public static string IconOf(string name) => "Icons/" + (name == Power ? "PowerInfinite" : name);
}

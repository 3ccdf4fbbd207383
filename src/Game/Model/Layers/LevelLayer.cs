/*
 * Converts layer names to numbers and back by their place in one array, whose order is therefore
 * the ranking.
 */
namespace Vantrel.Game.Model.Layers;

/// <summary>The names of the five difficulty layers, numbered from 1.</summary>
public static class LevelLayer
{
    public const string Default = "default";
    public const string Base = "base";
    public const string Normal = "normal";
    public const string Middle = "middle";
    public const string High = "high";
    public const string Top = "top";

    private static string[] Layers { get; } = [Base, Normal, Middle, High, Top];

    /// <summary>
    /// IndexOf gives -1 for a name outside the array, so "default", null and unknown names become
    /// 0.
    /// </summary>
    public static int ToLayerInt(string? name) => Array.IndexOf(Layers, name) + 1;

    public static string ToLayerName(int number) => Layers.ElementAtOrDefault(number - 1) ?? Default;

    /// <summary>
    /// Top needs its own case: 5 + 1 = 6 would fall back to "default". From "default", 0 + 1 gives
    /// "base".
    /// </summary>
    public static string NextLayer(string? name) => name == Top ? Top : ToLayerName(ToLayerInt(name) + 1);
}

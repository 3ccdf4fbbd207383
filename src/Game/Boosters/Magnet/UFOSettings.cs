namespace Vantrel.Game.Boosters.Magnet;

/// <summary>The environment of the magnet, and the colour of the rim round the items that it lifts.</summary>
public sealed class UFOSettings : SettingsAsset
{
    public required string EnvironmentReference { get; set; }
    public Color EdgeLightColor { get; set; }
}

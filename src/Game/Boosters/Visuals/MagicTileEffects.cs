namespace Vantrel.Game.Boosters.Visuals;

/// <summary>The effects that the magic tiles share.</summary>
public sealed class MagicTileEffects : SettingsAsset
{
    public required LightningEffect LightningEffect { get; set; }
}

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>The settings of a skill's effect. Each display makes objects of its own, and cancelling it clears them away at once.</summary>
public abstract class ScriptableEffect : SettingsAsset
{
    public GameEvent OnStart { get; } = new();
    public GameEvent OnEnd { get; } = new();
}

/// <summary>The effects that the magic tiles share.</summary>
public sealed class MagicTileEffects : SettingsAsset
{
    public required LightningEffect LightningEffect { get; set; }
}

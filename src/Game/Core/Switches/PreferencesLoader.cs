namespace Vantrel.Game.Core.Switches;

/// <summary>Keeps preference assets loaded for the whole run.</summary>
public sealed class PreferencesLoader : Component
{
    public IReadOnlyList<ScriptablePreference> ScriptablePreferences { get; set; } = [];

    protected override void OnCreate() => Node.KeepAcrossScenes();
}

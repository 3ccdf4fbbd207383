using Vantrel.Game.Core.Switches;

namespace Vantrel.Game.Core.Channels;

/// <summary>Keeps settings assets loaded for the whole run.</summary>
public sealed class PersistentContainer : Component
{
    public IReadOnlyList<SettingsAsset> ScriptableObjects { get; set; } = [];

    protected override void OnCreate() => Node.KeepAcrossScenes();
}

/// <summary>Keeps preference assets loaded for the whole run.</summary>
public sealed class PreferencesLoader : Component
{
    public IReadOnlyList<ScriptablePreference> ScriptablePreferences { get; set; } = [];

    protected override void OnCreate() => Node.KeepAcrossScenes();
}

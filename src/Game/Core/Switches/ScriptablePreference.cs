/*
 * Links a switch channel to one preference key: enabling loads the stored value and then
 * subscribes to changes, and disabling clears that subscription.
 */
using R3;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Core.Switches;

/// <summary>Keeps a switch channel in the preferences: the channel takes the stored value on loading, and each change is stored.</summary>
public sealed class ScriptablePreference : SettingsAsset
{
    private readonly SerialSlot _subscription = new();

    public required string PreferencesKey { get; set; }

    public bool DefaultValue { get; set; }

    public required BoolReactiveChannel EnableChannel { get; set; }

    private bool StoredValue => PreferencesUtility.GetBoolValue(PreferencesKey, DefaultValue);

    protected override void OnEnable()
    {
        // Loading comes first, because a subscription that emits its current value at once would
        // otherwise write the channel's old value over the stored one.
        Load();
        _subscription.Current = EnableChannel.ReactiveProperty.Subscribe(value => PreferencesUtility.SetBoolValue(PreferencesKey, value));
    }

    public void Load()
    {
        // With a null or blank key the channel keeps the value it has.
        if (string.IsNullOrWhiteSpace(PreferencesKey))
            return;
        Log.Info($"PreferenceLoad : {StoredValue}");
        EnableChannel.Value = StoredValue;
    }

    public void LogValue() => Log.Info($"Preference : {PreferencesKey} : {StoredValue}");

    protected override void OnDisable() => _subscription.Clear();
}

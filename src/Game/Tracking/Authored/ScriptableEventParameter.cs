using Vantrel.Framework.Sdks;

namespace Vantrel.Game.Tracking.Authored;

/// <summary>A parameter whose value is looked up when its event is sent.</summary>
public abstract class ScriptableEventParameter : SettingsAsset
{
    public string ParameterName { get; set; } = "";

    public abstract EventParameter GetEventParameter();
}

using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Core.Switches;

/// <summary>Restores a stored feature switch into its channel when the level scene starts.</summary>
public sealed class RemoteConfigActiveTask : SettingsAsset
{
    public required BoolReactiveChannel Condition { get; set; }

    public required RemoteConfigActiveStorage Storage { get; set; }

    public BoolReactiveChannel ReactiveChannel => Condition;

    public void GetData() => Condition.Value = Storage.Load().IsActivated;

    public void Save(bool isActive) => Storage.Save(new RemoteConfigActiveData { IsActivated = isActive });
}

using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Records;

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

public sealed class RemoteConfigActiveStorage : ScriptableStorage<RemoteConfigActiveData>
{
    public void ClearStorage() => Clear();
}

public sealed class RemoteConfigActiveData : IRemoteConfigActiveData;

/// <summary>A stored feature switch. In spite of its name it is a class, so that stored records can inherit its property.</summary>
public abstract class IRemoteConfigActiveData
{
    [Stored("isActivated")]
    public bool IsActivated { get; set; }
}

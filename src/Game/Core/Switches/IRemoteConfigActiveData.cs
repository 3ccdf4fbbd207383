namespace Vantrel.Game.Core.Switches;

/// <summary>A stored feature switch. In spite of its name it is a class, so that stored records can inherit its property.</summary>
public abstract class IRemoteConfigActiveData
{
    [Stored("isActivated")]
    public bool IsActivated { get; set; }
}

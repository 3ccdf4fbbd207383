namespace Vantrel.Game.Core.Views;

public interface IConnector
{
    /// <summary>Makes the connector's router the current one.</summary>
    void RegisterRouter();
}

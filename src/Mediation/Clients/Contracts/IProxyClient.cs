namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>Gives direct access to the bridge.</summary>
public interface IProxyClient
{
    IAdClientBridge? GetProxyClient();
}

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>What stands behind an ad client: the plug-in, or simulated ads.</summary>
public interface IAdClientBridge : IAccessProtocol, IBiddingAdApi
{
    bool AdClientCreated { get; }
}

using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>The mediation's handle on one ad client of a network.</summary>
public interface IAdClient : IAccessProtocol, IBiddingAdApi, IProxyClient
{
    bool IsDestroyed { get; }

    /// <summary>Readies the client for one more request. The first call settles its format, network and bridge.</summary>
    void Prepare(RequestParameter reqParam, AdParameter adParam);
}

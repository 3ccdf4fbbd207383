using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>The mediation's handle on one ad client of a network.</summary>
public interface IAdClient : IAccessProtocol, IBiddingAdApi, IProxyClient
{
    bool IsDestroyed { get; }

    /// <summary>The first call settles the client's format, network and bridge; later ones do nothing.</summary>
    void OnInit(ImmutableConf immutableConf);

    /// <summary>Tells the client the source of one more request.</summary>
    void OnInstantUpdate(AdParameter adParam);
}

using Vantrel.Mediation.Clients.Callbacks;

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>A client that serves every request of its network and format for the whole run. Each unit holds one ad at a time.</summary>
public interface ISingleClient : IAdClient
{
    void SetLoadCallback(string unitId, ILoadCallback callback);
    void StopLoad(string unitId, ILoadCallback callback);
}

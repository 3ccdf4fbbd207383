using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>What can be done with the units of an ad client. The clients offer it, and pass it on to their bridges.</summary>
public interface IAccessProtocol : IAdNotifier
{
    void LoadAd(string unitId, ADSize adSize, ADPosition position);
    void LoadAd(string unitId);
    void SetExtraParameter(string unitId, string key, string? value);
    bool IsReady(string unitId);
    void Show(string unitId);
    void Hide(string unitId);
    void Destroy(string unitId);
}

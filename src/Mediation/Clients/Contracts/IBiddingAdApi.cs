namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>Stops a load after its bid, so that the creative is fetched only when the bid is worth it.</summary>
public interface IBiddingAdApi
{
    void SetInterceptAdCreativeRequest(string unitId, bool isIntercept);
    bool IsInterceptAdCreativeRequest(string unitId);
    void NotifyLoadAdCreative(string unitId);
    void NotifyNotLoadAdCreative(string unitId);
}

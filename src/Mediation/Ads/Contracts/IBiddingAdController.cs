namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>Decides whether a bid's creative is fetched. Ads of networks that do not bid ignore it.</summary>
public interface IBiddingAdController
{
    bool IsInterceptAdCreativeRequest();

    void NotifyLoadAdCreative(RequestFacebookCreativeReason reason);

    void NotifyNotLoadAdCreative();
}

/// <summary>Why a bid is told to fetch its creative.</summary>
public enum RequestFacebookCreativeReason { WinBeforeWaiting, AfterWaiting }

using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>An extension of one load, which follows the single requests of all its groups.</summary>
public interface ILogicExt
{
    void OnSingleAdRequest(IRequest request);

    void OnSingleAdBiddingSuccess(IMediationAd ad);

    void OnSingleAdBiddingFailure(IRequest request, IAdErrorClient errorClient);

    void OnSingleAdLoaded(IMediationAd ad);

    void OnSingleAdFailToLoad(IRequest request, IAdErrorClient errorClient);
}

/*
 * Relays the request, bidding and loading events of one load to its extensions. LogicExt asks
 * FunctionSwitch once, while it is constructed, and keeps the resulting list. Each handler then
 * walks that list synchronously, and with the switch off the list is empty, so events pass without
 * effect.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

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

/// <summary>Passes each event on to all extensions that are switched on for one load.</summary>
public sealed class LogicExt(BaseLogic logic) : ILogicExt
{
    /// <summary>
    /// The switch reads the controller's mode and the ad parameters during construction, so the
    /// logic must have both ready by then. Later changes to them do not alter this list.
    /// </summary>
    private readonly List<ILogicExt> _logicExtImpls =
        FunctionSwitch.IsBiddingWinRateOptimizationOn(logic) ? [new BiddingWinRateOptimization(logic)] : [];

    public void OnSingleAdRequest(IRequest request) => _logicExtImpls.ForEach(extension => extension.OnSingleAdRequest(request));

    public void OnSingleAdBiddingSuccess(IMediationAd ad) => _logicExtImpls.ForEach(extension => extension.OnSingleAdBiddingSuccess(ad));

    public void OnSingleAdBiddingFailure(IRequest request, IAdErrorClient errorClient) =>
        _logicExtImpls.ForEach(extension => extension.OnSingleAdBiddingFailure(request, errorClient));

    public void OnSingleAdLoaded(IMediationAd ad) => _logicExtImpls.ForEach(extension => extension.OnSingleAdLoaded(ad));

    public void OnSingleAdFailToLoad(IRequest request, IAdErrorClient errorClient) =>
        _logicExtImpls.ForEach(extension => extension.OnSingleAdFailToLoad(request, errorClient));
}

/// <summary>Decides which extensions a load gets.</summary>
public static class FunctionSwitch
{
    /// <summary>
    /// The mode is tested first, so the ad parameters are not asked for when it fails. An empty
    /// list gives false.
    /// </summary>
    public static bool IsBiddingWinRateOptimizationOn(BaseLogic logic) =>
        logic.ReqParam.Controller.Concurrent.IsCsV10Plus()
        && logic.GetAdParameterList().Any(source => source.Platform == Platform.Facebook);
}

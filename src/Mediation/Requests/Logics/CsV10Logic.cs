/*
 * Adapts a load's source list and preparation to the price-ladder modes. With the Adx switch on,
 * the load gets a controller that also holds Adx clones of its Admob sources. Preparation then
 * depends on the platforms present: one leads to a floor price lookup, another to the bidding
 * extension.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Styles;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>The logic of the price-ladder modes. It adds Adx twins, the dynamic floor and the holding back of bids.</summary>
public sealed class CsV10Logic(RequestParameter reqParam, IRequestTransformer transformer, IReadOnlyList<GroupRequestGenerator> generators)
    : BaseLogic(reqParam, transformer, generators)
{
    protected override IReadOnlyList<PlatformMedium> ProvideMediums()
    {
        if (ReqParam.AdsGlobalConfig.AdxSwitch == AdxSwitch.ON)
        {
            var configured = ReqParam.Controller.Mediums;
            var twins = configured.Where(medium => medium.Platform == Platform.Admob).Select(medium => medium.Clone2Adx());
            // Twins go after the configured sources: Admob A and Applovin B become A, B, twin of
            // A. Later readers of ReqParam.Controller see them too.
            ReqParam.Controller = ReqParam.Controller.OverrideMediums(configured.Concat(twins));
        }

        return ReqParam.Controller.Mediums;
    }

    protected override async Task<ILogicExt?> Prepare(IReadOnlyList<AdParameter> sources)
    {
        if (sources.Any(source => source.Platform == Platform.Applovin))
            ReqParam.FloorPrice = await DataLayer.FindHighestValueAdFillRecordFromRecent20Async(ReqParam.Style);
        // Built after the awaited lookup, so ReqParam already holds the new floor.
        return sources.Any(source => source.Platform == Platform.Facebook) ? new BiddingWinRateOptimization(ReqParam, sources) : null;
    }
}

using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>
/// Runs three tiers of the Admob price ladder side by side with the bids and Applovin. The Adx sources form a second group.
/// </summary>
public class CsV10Logic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new CsV10GroupRequestGenerator(this), new CsV10AdxGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];

    /// <summary>
    /// When the Adx switch is on, adds an Adx twin of each Admob source. Only this load's copy of the controller gets them.
    /// </summary>
    protected override void BeforeGroupRequestListCreated()
    {
        if (ReqParam.AdsGlobalConfig.AdxSwitch != AdxSwitch.ON)
            return;
        var configured = ReqParam.Controller.Mediums;
        var twins = configured.Where(medium => medium.Platform == Platform.Admob).Select(medium => medium.Clone2Adx());
        ReqParam.Controller = ReqParam.Controller.OverrideMediums(configured.Concat(twins));
    }

    protected override void AfterGroupRequestCreated(BasicGroupRequest group)
    {
        if (group is CsRequest ladder)
            AdsLog.SetCsConf(ladder.GetCsConf());
    }
}

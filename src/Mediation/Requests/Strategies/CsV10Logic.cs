using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>The Admob price ladder against the bids and Applovin, and beside them the Adx twins.</summary>
public class CsV10Logic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new CsV10GroupRequestGenerator(this), new CsV10AdxGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];

    /// <summary>The twins go into this load's own copy of the controller.</summary>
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

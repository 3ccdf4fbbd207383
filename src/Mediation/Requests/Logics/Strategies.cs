using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>
/// Runs the bids side by side, and all other sources one after another. It also serves every mode without a logic of its own.
/// </summary>
public sealed class BnbLogic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

/// <summary>
/// Loads Applovin's lowest tier and tries one higher tier.
/// Meanwhile the bids run side by side, and the other sources one after another.
/// </summary>
public sealed class BnbCsLogic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new MaxCsGroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

/// <summary>
/// Climbs Applovin's tiers by one step a load. Meanwhile the bids run side by side, and the other sources one after another.
/// </summary>
public sealed class CsMaxV5Logic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new CsMaxV5GroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

/// <summary>
/// Climbs Applovin's tiers for as long as each brings a better ad. Meanwhile the bids run side by side, and the other sources one
/// after another.
/// </summary>
public sealed class CsMaxV7Logic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new CsMaxV7GroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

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

/// <summary>Differs from its base only inside the price ladder, which skips the tiers whose ads are cached.</summary>
public sealed class CsV11Logic(RequestParameter reqParam, IRequestTransformer transformer) : CsV10Logic(reqParam, transformer);

/// <summary>Runs all sources side by side.</summary>
public sealed class ParallelLogic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new ParallelGroupRequestGenerator(this).SetGroupMatchRule(_ => true)];
}

using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>
/// Loads Applovin's lowest tier and tries one higher tier.
/// Meanwhile the bids run side by side, and the other sources one after another.
/// </summary>
public sealed class BnbCsLogic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new MaxCsGroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>
/// Climbs Applovin's tiers for as long as each brings a better ad. Meanwhile the bids run side by side, and the other sources one
/// after another.
/// </summary>
public sealed class CsMaxV7Logic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new CsMaxV7GroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>Applovin's tiers climbed as far as they pay, beside the bids and the serial rest.</summary>
public sealed class CsMaxV7Logic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new CsMaxV7GroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

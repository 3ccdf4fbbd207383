using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>Applovin's tiers climbed one step a load, beside the bids and the serial rest.</summary>
public sealed class CsMaxV5Logic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new CsMaxV5GroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

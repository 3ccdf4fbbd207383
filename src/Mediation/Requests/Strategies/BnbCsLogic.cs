using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>Applovin's lowest tier with one try upward, beside the bids and the serial rest.</summary>
public sealed class BnbCsLogic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new MaxCsGroupRequestGenerator(this), new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

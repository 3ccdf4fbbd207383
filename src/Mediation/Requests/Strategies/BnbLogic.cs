using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>
/// Runs the bids side by side, and all other sources one after another. It also serves every mode without a logic of its own.
/// </summary>
public sealed class BnbLogic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new ParallelGroupRequestGenerator(this), new SerialGroupRequestGenerator(this)];
}

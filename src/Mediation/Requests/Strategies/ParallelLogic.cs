/*
 * Puts a whole load into one parallel group.
 */
using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Generators;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Strategies;

/// <summary>Runs all sources side by side.</summary>
public sealed class ParallelLogic(RequestParameter reqParam, IRequestTransformer transformer) : BaseLogic(reqParam, transformer)
{
    /// <summary>
    /// The rule accepts every source, bid or not, so no serial generator follows to take a rest.
    /// </summary>
    protected override IGroupRequestGenerator[] ProvideGroupRequestGenerators() =>
        [new ParallelGroupRequestGenerator(this).SetGroupMatchRule(_ => true)];
}

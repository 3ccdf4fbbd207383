/*
 * Picks the Adx sources out of a placement's list and has the base class turn them into one
 * ParallaxRequest, or into no group when the list holds none.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>Makes a parallel group of the Adx sources and twins.</summary>
public sealed class CsV10AdxGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform == Platform.Adx;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new ParallaxRequest(Logic, sources, Token);
}

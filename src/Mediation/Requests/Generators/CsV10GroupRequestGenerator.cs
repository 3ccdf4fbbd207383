using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>Makes the group in which the Admob price ladder runs against the bids and Applovin.</summary>
public sealed class CsV10GroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform is Platform.Admob or Platform.Facebook or Platform.Applovin;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new CsRequest(Logic, sources, Platform.Admob, Token);
}

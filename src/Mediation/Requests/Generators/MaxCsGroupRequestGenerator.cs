using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>Makes the group that loads the lowest Applovin tier and tries one higher.</summary>
public sealed class MaxCsGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform == Platform.Applovin;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new MaxCsRequest(Logic, sources, Token);
}

using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>Makes the group that climbs the Applovin tiers one step a load.</summary>
public class CsMaxV5GroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform == Platform.Applovin;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new CsMaxV5Request(Logic, sources, Token);
}

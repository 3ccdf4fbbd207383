using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>Makes the group that climbs the Applovin tiers for as long as each brings a better ad.</summary>
public sealed class CsMaxV7GroupRequestGenerator(AbsControllerLogic logic) : CsMaxV5GroupRequestGenerator(logic)
{
    protected override BasicGroupRequest Create(AdParameter[] sources) => new CsMaxV7Request(Logic, sources, Token);
}

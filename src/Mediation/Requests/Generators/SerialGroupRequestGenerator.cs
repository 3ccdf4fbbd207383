using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>Makes a serial group of whatever the generators before it have left, the dearest source first.</summary>
public sealed class SerialGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => true;

    public override BasicGroupRequest? CreateGroupRequest(IReadOnlyList<PlatformMedium> mediums) =>
        base.CreateGroupRequest(GroupCore.SortByPriority4Serial(mediums));

    protected override BasicGroupRequest Create(AdParameter[] sources) => new SerialRequest(Logic, sources, Token);
}

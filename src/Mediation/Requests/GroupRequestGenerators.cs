using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests;

/// <summary>Says which sources a kind of group takes, and makes the group from them.</summary>
public interface IGroupRequestGenerator
{
    List<PlatformMedium> FindMatchedPlatformMediums(IEnumerable<PlatformMedium> mediums);

    /// <summary>Without sources there is no group.</summary>
    BasicGroupRequest? CreateGroupRequest(IReadOnlyList<PlatformMedium> mediums);
}

/// <summary>The base of the generators. It pairs each configured source with its network and the unit to ask for.</summary>
public abstract class AbsGroupRequestGenerator(AbsControllerLogic logic) : IGroupRequestGenerator
{
    protected IControllerLogic Logic => logic;

    protected CancelToken Token => logic.Cancellation;

    public List<PlatformMedium> FindMatchedPlatformMediums(IEnumerable<PlatformMedium> mediums) => [.. mediums.Where(IsMatched)];

    protected abstract bool IsMatched(PlatformMedium medium);

    public virtual BasicGroupRequest? CreateGroupRequest(IReadOnlyList<PlatformMedium> mediums) =>
        mediums.Count == 0 ? null : Create(PlatformMediums2AdParameters(logic.ReqParam, mediums));

    protected abstract BasicGroupRequest Create(AdParameter[] sources);

    private static AdParameter[] PlatformMediums2AdParameters(RequestParameter reqParam, IEnumerable<PlatformMedium> mediums) =>
        [.. mediums.Select(medium => ToAdParameter(reqParam, medium))];

    private static AdParameter ToAdParameter(RequestParameter reqParam, PlatformMedium medium)
    {
        var mediation = CorvaneMediation.Instance;
        var network = mediation.GetPlatformClient(medium.Platform)
            ?? throw new InvalidOperationException($"{medium.Platform} has not been started.");
        var unitId = mediation.TestModeOrNot() ? network.GetTestUnitId(reqParam.Style, medium.SdkUnitId) : medium.SdkUnitId;
        return new AdParameter(network, unitId, medium);
    }
}

/// <summary>Makes a serial group of whatever the generators before it have left, the dearest source first.</summary>
public sealed class SerialGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => true;

    public override BasicGroupRequest? CreateGroupRequest(IReadOnlyList<PlatformMedium> mediums) =>
        base.CreateGroupRequest(GroupCore.SortByPriority4Serial(mediums));

    protected override BasicGroupRequest Create(AdParameter[] sources) => new SerialRequest(Logic, sources, Token);
}

/// <summary>Makes a parallel group of the bidding sources, or of those that another rule accepts.</summary>
public sealed class ParallelGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    private GroupMatchRule _groupMatchRule = static medium => medium.Platform == Platform.Facebook;

    public ParallelGroupRequestGenerator SetGroupMatchRule(GroupMatchRule rule)
    {
        _groupMatchRule = rule;
        return this;
    }

    protected override bool IsMatched(PlatformMedium medium) => _groupMatchRule(medium);

    protected override BasicGroupRequest Create(AdParameter[] sources) => new ParallaxRequest(Logic, sources, Token);
}

public delegate bool GroupMatchRule(PlatformMedium medium);

/// <summary>Makes the group that loads the lowest Applovin tier and tries one higher.</summary>
public sealed class MaxCsGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform == Platform.Applovin;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new MaxCsRequest(Logic, sources, Token);
}

/// <summary>Makes the group that climbs the Applovin tiers one step a load.</summary>
public class CsMaxV5GroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform == Platform.Applovin;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new CsMaxV5Request(Logic, sources, Token);
}

/// <summary>Makes the group that climbs the Applovin tiers for as long as each brings a better ad.</summary>
public sealed class CsMaxV7GroupRequestGenerator(AbsControllerLogic logic) : CsMaxV5GroupRequestGenerator(logic)
{
    protected override BasicGroupRequest Create(AdParameter[] sources) => new CsMaxV7Request(Logic, sources, Token);
}

/// <summary>Makes the group in which the Admob price ladder runs against the bids and Applovin.</summary>
public sealed class CsV10GroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform is Platform.Admob or Platform.Facebook or Platform.Applovin;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new CsRequest(Logic, sources, Platform.Admob, Token);
}

/// <summary>Makes a parallel group of the Adx sources and twins.</summary>
public sealed class CsV10AdxGroupRequestGenerator(AbsControllerLogic logic) : AbsGroupRequestGenerator(logic)
{
    protected override bool IsMatched(PlatformMedium medium) => medium.Platform == Platform.Adx;

    protected override BasicGroupRequest Create(AdParameter[] sources) => new ParallaxRequest(Logic, sources, Token);
}

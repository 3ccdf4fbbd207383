/*
 * Pairs a matching rule with a factory, one static instance for each kind of group. A caller first
 * asks FindMatchedPlatformMediums which sources the kind takes, then hands them to
 * CreateGroupRequest, which orders them, pairs each with its network client and unit, and calls
 * the factory. The instances keep no state of a load, so the logic and the token come in as
 * arguments.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>Says which sources a kind of group takes, and makes the group from them.</summary>
public sealed class GroupRequestGenerator(Func<PlatformMedium, bool> isMatched, GroupRequestGenerator.Factory create)
{
    public delegate BasicGroupRequest Factory(IControllerLogic logic, IReadOnlyList<AdParameter> sources, CancelToken token);

    public static readonly GroupRequestGenerator Bidding = new(From(Platform.Facebook), Parallel);
    public static readonly GroupRequestGenerator AllInParallel = new(_ => true, Parallel);
    public static readonly GroupRequestGenerator CsV10Adx = new(From(Platform.Adx), Parallel);
    /// <summary>
    /// MaxCs, CsMaxV5 and CsMaxV7 match the same Applovin sources and differ only in the group they
    /// make.
    /// </summary>
    public static readonly GroupRequestGenerator MaxCs = new(From(Platform.Applovin), (logic, sources, token) => new MaxCsRequest(logic, sources, token));
    public static readonly GroupRequestGenerator CsMaxV5 = new(From(Platform.Applovin), (logic, sources, token) => new CsMaxV5Request(logic, sources, token));
    public static readonly GroupRequestGenerator CsMaxV7 = new(From(Platform.Applovin), (logic, sources, token) => new CsMaxV7Request(logic, sources, token));

    public static readonly GroupRequestGenerator CsV10 = new(
        From(Platform.Admob, Platform.Facebook, Platform.Applovin), (logic, sources, token) => new CsRequest(logic, sources, Platform.Admob, token));

    /// <summary>
    /// Matches everything, so it takes whatever list it is given; with eCPMs of 2, 9 and 5 the
    /// group tries 9, 5, 2.
    /// </summary>
    public static readonly GroupRequestGenerator Serial = new(_ => true, (logic, sources, token) => new SerialRequest(logic, sources, token))
    {
        Order = GroupCore.SortByPriority4Serial,
    };

    private Func<IReadOnlyList<PlatformMedium>, IReadOnlyList<PlatformMedium>> Order { get; init; } = mediums => mediums;

    private static Func<PlatformMedium, bool> From(params Platform[] platforms) => medium => platforms.Contains(medium.Platform);

    private static BasicGroupRequest Parallel(IControllerLogic logic, IReadOnlyList<AdParameter> sources, CancelToken token) => new ParallaxRequest(logic, sources, token);

    public List<PlatformMedium> FindMatchedPlatformMediums(IEnumerable<PlatformMedium> mediums) => [.. mediums.Where(isMatched)];

    /// <summary>
    /// An empty list returns null before any network is looked up. Sorting comes before the
    /// conversion because Order works on the configured sources.
    /// </summary>
    public BasicGroupRequest? CreateGroupRequest(IControllerLogic logic, IReadOnlyList<PlatformMedium> mediums, CancelToken token) =>
        mediums.Count == 0 ? null : create(logic, [.. Order(mediums).Select(medium => ToAdParameter(logic.ReqParam, medium))], token);

    private static AdParameter ToAdParameter(RequestParameter reqParam, PlatformMedium medium)
    {
        var mediation = CorvaneMediation.Instance;
        var network = mediation.GetPlatformClient(medium.Platform) ?? throw new InvalidOperationException($"{medium.Platform} has not been started.");
        // Test mode changes only the unit that is asked for; the medium is passed on as
        // configured, so its key and eCPM still serve for ranking.
        return new AdParameter(network, mediation.TestModeOrNot() ? network.GetTestUnitId(reqParam.Style, medium.SdkUnitId) : medium.SdkUnitId, medium);
    }
}

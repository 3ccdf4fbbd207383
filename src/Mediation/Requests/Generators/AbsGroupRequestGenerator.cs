/*
 * Turns configured mediums into the group request that loads them. Subclasses decide through
 * IsMatched which mediums they take and through Create which group they build. The two public
 * steps are separate: CreateGroupRequest here does not filter, so its caller should pass the list
 * from FindMatchedPlatformMediums.
 */
using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Generators;

/// <summary>The base of the generators. It pairs each configured source with its network and the unit to ask for.</summary>
public abstract class AbsGroupRequestGenerator(AbsControllerLogic logic) : IGroupRequestGenerator
{
    protected IControllerLogic Logic => logic;

    protected CancelToken Token => logic.Cancellation;

    public List<PlatformMedium> FindMatchedPlatformMediums(IEnumerable<PlatformMedium> mediums) => [.. mediums.Where(IsMatched)];

    protected abstract bool IsMatched(PlatformMedium medium);

    /// <summary>
    /// An empty list gives null instead of an empty group, so from here Create receives at least
    /// one source.
    /// </summary>
    public virtual BasicGroupRequest? CreateGroupRequest(IReadOnlyList<PlatformMedium> mediums) =>
        mediums.Count == 0 ? null : Create(PlatformMediums2AdParameters(logic.ReqParam, mediums));

    protected abstract BasicGroupRequest Create(AdParameter[] sources);

    private static AdParameter[] PlatformMediums2AdParameters(RequestParameter reqParam, IEnumerable<PlatformMedium> mediums) =>
        [.. mediums.Select(medium => ToAdParameter(reqParam, medium))];

    private static AdParameter ToAdParameter(RequestParameter reqParam, PlatformMedium medium)
    {
        var mediation = CorvaneMediation.Instance;
        // The sources are built eagerly, so one platform without a client makes the whole group
        // fail before Create runs.
        var network = mediation.GetPlatformClient(medium.Platform)
            ?? throw new InvalidOperationException($"{medium.Platform} has not been started.");
        // Test mode replaces only the unit to ask for; the medium passed along keeps its
        // configured SdkUnitId.
        var unitId = mediation.TestModeOrNot() ? network.GetTestUnitId(reqParam.Style, medium.SdkUnitId) : medium.SdkUnitId;
        return new AdParameter(network, unitId, medium);
    }
}

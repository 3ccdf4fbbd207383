using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Requests.Groups;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>Says which sources a kind of group takes, and makes the group from them.</summary>
public interface IGroupRequestGenerator
{
    List<PlatformMedium> FindMatchedPlatformMediums(IEnumerable<PlatformMedium> mediums);

    /// <summary>Without sources there is no group.</summary>
    BasicGroupRequest? CreateGroupRequest(IReadOnlyList<PlatformMedium> mediums);
}

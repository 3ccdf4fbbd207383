using Vantrel.Mediation.Requests.Groups;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>An extension of one load, which follows the single requests of all its groups.</summary>
public interface ILogicExt
{
    void Watch(IGroupRequest group);
}

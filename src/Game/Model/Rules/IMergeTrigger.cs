/*
 * A callback that receives the merged items; IGameTriggers holds at most one.
 */
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Rules;

public interface IMergeTrigger
{
    void OnMerge(IReadOnlyList<IMatchable> mergedCollection);
}

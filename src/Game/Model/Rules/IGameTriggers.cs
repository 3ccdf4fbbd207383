using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Rules;

/// <summary>The hooks through which a mode takes part in the rules.</summary>
public interface IGameTriggers
{
    IMergeTrigger? MergeTrigger { get; set; }
}

public interface IMergeTrigger
{
    void OnMerge(IReadOnlyList<IMatchable> mergedCollection);
}

public interface ICollectionSlotTrigger
{
    void OnCapacityOut();
}

public interface IGameVictoryTrigger
{
    void OnVictory();
}

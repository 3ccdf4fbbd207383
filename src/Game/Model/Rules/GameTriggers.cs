using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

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

/// <summary>Lets a component end the play, as the countdown does when the time is up.</summary>
public interface IGameOverRaiser
{
    void RaiseGameOver(GameOverForm gameOverForm);
}

/// <summary>Something that runs beside the rules for the length of a game, such as the countdown.</summary>
public interface IGameComponent
{
    void Bind(IGame game);
    void OnStart();
    void OnReset();

    /// <summary>Called by the level logic that drives the component, never by the game.</summary>
    void OnRelease();
}

namespace Vantrel.Game.Logic.Phases;

/// <summary>
/// One small part of a scene's behaviour. It takes part in every phase whose interface it implements,
/// such as <see cref="IGameNext"/> or <see cref="IGameStart"/>. <see cref="LogicRunner"/> holds a queue for each phase.
/// </summary>
public interface ILogic
{
    /// <summary>A logic that is switched off sits out the create, booster, start and click phases, but no other.</summary>
    bool Enable { get; set; }
}

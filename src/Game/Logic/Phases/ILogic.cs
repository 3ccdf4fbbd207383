using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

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

/// <summary>The scene starts. What the logic returns is disposed when the scene ends.</summary>
public interface IRegister : ILogic
{
    IDisposable OnRegister();
}

/// <summary>A new game has been built. A retry reuses its game, so it skips this phase and <see cref="IGameCreate"/>.</summary>
public interface IGameNext : ILogic
{
    void OnNext(IGame game);
}

/// <summary>The board is loaded and filled, behind the scene's cover.</summary>
public interface IGameCreate : ILogic
{
    Task OnCreateAsync(CancellationToken cancellationToken);
}

/// <summary>The items have landed, and the boosters act one after the other.</summary>
public interface IBoosterPlay : ILogic
{
    Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken);
}

/// <summary>From now on taps count.</summary>
public interface IGameStart : ILogic
{
    void OnStart();
}

/// <summary>The player has clicked beside the interface.</summary>
public interface IPlayerClick : ILogic
{
    void ClickActionOnPerformed();
}

/// <summary>The scene is cleared for a play, be it the same level again or the next one.</summary>
public interface IGameReset : ILogic
{
    void OnReset();
}

/// <summary>The game has been disposed.</summary>
public interface IGameRelease : ILogic
{
    void OnRelease();
}

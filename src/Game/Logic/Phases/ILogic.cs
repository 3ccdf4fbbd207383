using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Phases;

/// <summary>
/// One small part of a scene's behaviour. It takes part in every phase whose interface it implements;
/// the interfaces below stand in the order in which a play meets them.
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

/// <summary>The scene is cleared for a play, be it the same level again or the next one.</summary>
public interface IGameReset : ILogic
{
    void OnReset();
}

/// <summary>A new game has been built. A retry keeps its game, and skips this phase and the next.</summary>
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

/// <summary>The game has been disposed.</summary>
public interface IGameRelease : ILogic
{
    void OnRelease();
}

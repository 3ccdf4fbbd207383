using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Phases;

/// <summary>A new game has been built. A retry keeps its game, and skips this phase and the next.</summary>
public interface IGameNext : ILogic
{
    void OnNext(IGame game);
}

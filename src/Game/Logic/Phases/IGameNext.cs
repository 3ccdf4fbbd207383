using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Phases;

/// <summary>A new game has been built. A retry reuses its game, so it skips this phase and <see cref="IGameCreate"/>.</summary>
public interface IGameNext : ILogic
{
    void OnNext(IGame game);
}

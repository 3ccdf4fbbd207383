namespace Vantrel.Game.Model.Rules;

/// <summary>Something that runs beside the rules for the length of a game, such as the countdown.</summary>
public interface IGameComponent
{
    void Bind(IGame game);
    void OnStart();
    void OnReset();

    /// <summary>Called by the level logic that drives the component, never by the game.</summary>
    void OnRelease();
}

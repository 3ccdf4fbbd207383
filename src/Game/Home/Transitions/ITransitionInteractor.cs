/*
 * Opens and closes a scene's cover; Enter must precede Exit.
 */
namespace Vantrel.Game.Home.Transitions;

public interface ITransitionInteractor
{
    void Enter();

    void Exit();
}

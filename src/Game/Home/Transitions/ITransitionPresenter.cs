/*
 * Shows the cover entered or exited, either animated or at once.
 */
namespace Vantrel.Game.Home.Transitions;

public interface ITransitionPresenter
{
    void TransitionToEntered();

    void TransitionToExited();

    void JumpToEntered();

    void JumpToExited();
}

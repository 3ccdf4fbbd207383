/*
 * Turns each request into values on the shared presentation, which the view observes to play the
 * cover.
 */
namespace Vantrel.Game.Home.Transitions;

public sealed class TransitionPresenter(TransitionPresentation presentation) : ITransitionPresenter
{
    public void TransitionToEntered() => Show(entered: true, animated: true);

    public void TransitionToExited() => Show(entered: false, animated: true);

    public void JumpToEntered() => Show(entered: true, animated: false);

    public void JumpToExited() => Show(entered: false, animated: false);

    private void Show(bool entered, bool animated)
    {
        // Set first, because the view reads its copy of this flag when Enter or Exit starts a
        // state.
        presentation.Transition.Value = animated;
        presentation.Enter.Value = entered;
        presentation.Exit.Value = !entered;
    }
}

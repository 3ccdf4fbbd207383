using R3;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Transitions;

/// <summary>Opens and closes the cover.</summary>
public sealed class TransitionView : UIView<TransitionPresentation>
{
    // The states are named from the cover's side: it enters when the scene fades out.
    private const string FadeOut = "Enter";
    private const string FadeIn = "Exit";

    private bool _transition;

    public required StatePlayer Animator { get; set; }

    protected override IDisposable OnSubscribe(TransitionPresentation presentation) => Disposable.Combine(
        presentation.Transition.Subscribe(transition => _transition = transition),
        presentation.Enter.WhenSet(() => Play(FadeIn)),
        presentation.Exit.WhenSet(() => Play(FadeOut)));

    private void Play(string state) => Animator.Play(state, at: _transition ? 0 : 1);

    /// <summary>Shows the cover open at once.</summary>
    public void Test()
    {
        _transition = false;
        Play(FadeIn);
    }
}

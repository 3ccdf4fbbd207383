using Vantrel.Game.Core;

namespace Vantrel.Game.LevelScene;

/// <summary>Closes and opens the cover that hides a change of level or scene.</summary>
public sealed record Transition(StatePlayer Animator, string InAnimation = "Enter", string OutAnimation = "Exit") : IResettable
{
    public void PlayIn() => Animator.Play(InAnimation);

    public void PlayOut() => Animator.Play(OutAnimation);

    public void Reset() { }
}

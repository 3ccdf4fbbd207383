using Vantrel.Game.Core;

namespace Vantrel.Game.LevelScene;

/// <summary>Closes and opens the cover that hides a change of level or scene.</summary>
public sealed record Transition(StatePlayer Animator, string InAnimation = "Enter", string OutAnimation = "Exit") : IResettable
{
    public void PlayIn() => Animator.Play(InAnimation);

    public void PlayOut() => Animator.Play(OutAnimation);

    /// <summary>
    /// Completes when the cover has come to its end or is switched off. In a minimised window and behind an advert it waits, or the next
    /// scene would begin unseen.
    /// </summary>
    public Task End(CancellationToken token) => Wait.While(() => Animator.IsPlaying || Clock.IsSuspended, token);

    public void Reset() { }
}

using System.Collections;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Entrances;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>A timeline of a celebration's template, which its view starts.</summary>
public class CongratulationAnimation : Component
{
    public required TimelinePlayer PlayableDirector { get; init; }

    protected override void OnCreate() => PlayableDirector.PlayOnActivation = false;

    public void Play() => PlayableDirector.Play();

    public void Stop() => PlayableDirector.Stop();

    /// <summary>Shows the last pose; the signals on the way are not raised.</summary>
    public void Skip() => PlayableDirector.Time = PlayableDirector.Duration;
}

/// <summary>A timeline that, at a signal, fills a ring of the home screen from one value to another.</summary>
public sealed class ChestAnimation : CongratulationAnimation
{
    /// <summary>The key under which the entrance's presenter usually stands in the references of a timeline's player.</summary>
    public const string PresenterReference = "AnimationPresenter";

    private ProgressAnimationPresenter? _animationPresenter;

    public string AnimationPresenterReference { get; init; } = PresenterReference;

    public required ProgressFillAnimation ProgressFillAnimation { get; init; }

    public NewChestAnimation? NewChestAnimation { get; init; }

    /// <summary>The effect on the head of the fill.</summary>
    public Node? VfxHolder { get; init; }

    public float StartProgress { get; set; }

    public float EndProgress { get; set; }

    public int StartCount { get; set; }

    public int EndCount { get; set; }

    /// <summary>Despite its name, it only hides the effect while the ring fills.</summary>
    public bool ResetWhenAppend { get; set; }

    public void OnCompleteSignalReceive()
    {
        ResolveExposedReferences();
        if (ResetWhenAppend)
            HideEffect();
        PlayProgressBarSequence();
    }

    private void PlayProgressBarSequence()
    {
        var fill = Tweens.Sequence().Append(ProgressFillAnimation.DoProgressFill(StartProgress, EndProgress)).Link(Node);
        if (EndProgress >= 1)
            fill.AppendCallback(HideEffect);
    }

    private void ResolveExposedReferences()
    {
        ProgressFillAnimation.Resolve(PlayableDirector);
        _animationPresenter = PlayableDirector.References.GetValueOrDefault(AnimationPresenterReference) as ProgressAnimationPresenter;
    }

    private void HideEffect() => VfxHolder?.SetActive(false);

    /// <summary>Has the entrance show a fresh, empty chest.</summary>
    public void UpdateChestCount() => _animationPresenter?.NewChest(0);
}

/// <summary>Two routines that pulse a chest's ring, one for the first chest and one for all others. Nothing in the game uses it.</summary>
public sealed class NewChestAnimation : Component
{
    public required TimelinePlayer NewProgressDirector { get; init; }

    public required Timeline FirstChestTimeline { get; init; }

    public required Timeline NormalChestTimeline { get; init; }

    public IEnumerator Normal() => Play(NormalChestTimeline);

    public IEnumerator First() => Play(FirstChestTimeline);

    private IEnumerator Play(Timeline timeline)
    {
        NewProgressDirector.Play(timeline);
        yield return WaitForNewProgress();
    }

    public Task WaitForNewProgress() => Wait.Seconds(NewProgressDirector.Duration, Token);
}

/// <summary>Lets a celebration's timeline redraw a chest entrance.</summary>
public sealed class ProgressAnimationPresenter : Component
{
    public required CollectChestPresenterProxy CollectChestPresenter { get; init; }

    public void NewChest(int count) => CollectChestPresenter.UpdateDisplay(new ChestResponse(count, 0));
}

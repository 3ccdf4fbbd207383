using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>A timeline that, at a signal, fills the pack bar on from where it stands.</summary>
public sealed class PackUnlockCongratulationAnimation : CongratulationAnimation
{
    private const float FadeSeconds = 0.1f;

    public required ProgressFillAnimation ProgressFillAnimation { get; init; }

    /// <summary>The effects on the bar.</summary>
    public required Node VfxHolder { get; init; }

    public string AnimationPresenterReference { get; init; } = ChestAnimation.PresenterReference;

    public float FillProgress { get; set; }

    /// <summary>After the last pack the bar fades away.</summary>
    public bool HideProgressBar { get; set; }

    /// <summary>A full bar goes on to name the next pack's level.</summary>
    public bool ResetProgressBar { get; set; }

    public int NextPackLevel { get; set; }

    public void OnCompleteSignalReceive()
    {
        ProgressFillAnimation.Resolve(PlayableDirector);
        if (ProgressFillAnimation.ProgressBar is not { } bar)
            return;

        var fill = Tweens.Sequence().Append(ProgressFillAnimation.DoProgressFill(bar.Progress, bar.Progress + FillProgress)).Link(Node);
        if (ResetProgressBar)
            fill.AppendCallback(NameNextPack);
        if (!HideProgressBar)
            return;

        VfxHolder.SetActive(false);
        fill.Append(bar.Node.Get<Group>()?.FadeTo(0, FadeSeconds));
    }

    private void NameNextPack()
    {
        VfxHolder.SetActive(false);
        var presenter = PlayableDirector.References.GetValueOrDefault(AnimationPresenterReference);
        (presenter as PackUnlockCongratulationAnimationPresenter)?.UpdateNextLevel(NextPackLevel);
    }
}

/// <summary>Lets the timeline that fills the pack bar change the bar's label.</summary>
public sealed class PackUnlockCongratulationAnimationPresenter : Component
{
    public required PackProgressPresenterProxy PackProgressPresenter { get; init; }

    public void UpdateNextLevel(int level) => PackProgressPresenter.UpdateNextLevel(level);
}

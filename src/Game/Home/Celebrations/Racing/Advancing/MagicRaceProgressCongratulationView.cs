/*
 * Shows the tip text and plays the progress animation as the presentation changes.
 */
using R3;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public sealed class MagicRaceProgressCongratulationView : UIView<MagicRaceProgressCongratulationPresentation>
{
    public required Text TipText { get; init; }

    public required CongratulationAnimation ProgressAnimation { get; init; }

    /// <summary>
    /// Combining the two subscriptions lets one disposal end both, so neither the text nor the
    /// animation goes on following the presentation.
    /// </summary>
    protected override IDisposable OnSubscribe(MagicRaceProgressCongratulationPresentation presentation) =>
        Disposable.Combine(presentation.Tip.SubscribeToText(TipText), presentation.IsPlaying.WhenSet(ProgressAnimation.Play));

    /// <summary>
    /// Plays the animation directly, leaving IsPlaying and the tip as they are.
    /// </summary>
    public void Test() => ProgressAnimation.Play();
}

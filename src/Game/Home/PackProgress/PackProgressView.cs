using R3;
using Vantrel.Game.Core.Widgets;
using ProgressBar = Vantrel.Game.Home.Bars.ProgressBar;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.PackProgress;

/// <summary>The bar toward the next pack. It shows and hides the bar's parent node, so it must not sit on or below that node.</summary>
public sealed class PackProgressView : UIView<PackProgressPresentation>
{
    public required ProgressBar ProgressBar { get; init; }

    public required Text[] NextLevelTexts { get; init; }

    protected override IDisposable OnSubscribe(PackProgressPresentation presentation) => Disposable.Combine(
    [
        presentation.Progress.Subscribe(progress => ProgressBar.Progress = progress),
        presentation.Visible.Subscribe(ProgressBar.Node.Parent!.SetActive),
        .. NextLevelTexts.Select(presentation.NextLevel.SubscribeToText),
    ]);
}

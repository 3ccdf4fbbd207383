using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Debugging;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch;

/// <summary>The loading screen: a bar and a percentage that follow the loading tasks.</summary>
public sealed class LoadingView : BaseView
{
    private const float FixedDuration = 1;
    private const float LastStretchDuration = 0.2f;

    private Tween? _fill;

    public required ProgressBar ProgressBar { get; set; }

    public required Text ProgressText { get; set; }

    /// <summary>Fills the bar in a fixed time, whatever the tasks report.</summary>
    public bool UseFixedDuration { get; set; }

    protected override void OnStart()
    {
        if (OrrinRuntime.IsDebugPackage())
        {
            DebugBox.SetLogCache(true);
            DebugBox.Run();
        }
        ProgressBar.Progress = 0;
        UpdateProgressText();
        Tracker.SendEvent("loading_pv");
        if (UseFixedDuration)
            ProgressBar.DoFill(0, 1, FixedDuration);
        else
            Broker.Default.Subscribe<LoadingProgressMessage>(message => FillTo(message.Progress)).AddTo(this);
    }

    /// <summary>The bar moves at one full length a second, and hurries at the end.</summary>
    private void FillTo(float progress)
    {
        _fill?.Kill();
        var duration = progress == 1 ? LastStretchDuration : progress - ProgressBar.Progress;
        _fill = ProgressBar.DoFill(ProgressBar.Progress, progress, duration).WhenUpdated(UpdateProgressText);
    }

    public void UpdateProgressText() => ProgressText.Value = $"{(int)(ProgressBar.Progress * 100)}%";

    protected override void OnDestroy() => Tracker.SendEvent("loading_end");
}

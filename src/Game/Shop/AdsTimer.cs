/*
 * Polls the offer's countdown and rewrites the texts only when the second changes.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Shop;

/// <summary>Shows how long the offer to remove ads still stands, and opens it.</summary>
public sealed class AdsTimer : Component
{
    private long _shownSeconds;

    public Text[] TimerTexts { get; set; } = [];

    protected override void OnUpdate()
    {
        // This read also restarts a countdown that has run out.
        var seconds = AdvertiserRemover.DeltaTime;
        // At 0, before the first offer or on a restart, the texts stay as they are; then 7199
        // shows 01:59:59.
        if (seconds <= 0 || seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        foreach (var text in TimerTexts)
            text.Value = TimeSpan.FromSeconds(seconds).ToString(@"hh\:mm\:ss");
    }

    public void ShowRemoveAdDialog()
    {
        Animations.DoButtonClicked(Node);
        Router.Current.Push(RemoveADBundleController.Path);
    }
}

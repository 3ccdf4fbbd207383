/*
 * Shows the level's time on the stopwatch, and runs it up when StopwatchAnimationBuilder publishes
 * its message. The new time is also published as a GameUI.Countdown.
 */
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels.Variables;
using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>The digits on the stopwatch's face, which run up to the new time.</summary>
public sealed class StopwatchGameTimer : Component
{
    public const float ScrollDuration = 0.4f;

    public required Text CountdownText { get; set; }
    public required IntReference GameCountdownReference { get; set; }

    /// <summary>
    /// Minutes are not carried into hours: 125 gives "02:05" and 3725 gives "62:05".
    /// </summary>
    public static string FormatTime(int time) => $"{time / 60:00}:{time % 60:00}";

    protected override void OnCreate() => ReceiveStopwatch();

    private void ReceiveStopwatch() => Broker.Default.Subscribe<GameUI.Stopwatch>(OnStopwatchNext).AddTo(this);

    protected override void OnStart() => SetCountdownText(GameCountdownReference.Value);

    private void OnStopwatchNext(GameUI.Stopwatch stopwatch)
    {
        // Read once, before publishing, so that the message and the scrolling start from the same
        // number even if a subscriber changes the variable.
        var current = GameCountdownReference.Value;
        Sounder.Play("Swish");
        new GameUI.Countdown(current + stopwatch.ExtraTime).Publish();
        DoTimeScrolling(current, current + stopwatch.ExtraTime);
    }

    private void DoTimeScrolling(int currentTime, int targetTime) =>
        Tweens.To(currentTime, targetTime, ScrollDuration, SetCountdownText).Link(Node);

    private void SetCountdownText(int time) => CountdownText.Value = FormatTime(time);
}

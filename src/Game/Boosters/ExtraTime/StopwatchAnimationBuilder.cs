/*
 * Puts the stopwatch's show on one time line, which switches the node on at its start and off at
 * its completion. The message sent on the way makes StopwatchGameTimer run its digits up; the
 * countdown itself is lengthened by StopwatchFunctionManager.
 */
using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>The stopwatch appears over a dimmed screen. As its button is pressed, the interface is told of the extra seconds.</summary>
public sealed class StopwatchAnimationBuilder : IAnimationBuilder
{
    public const float PressTime = 1.083f;

    private const float MaskDuration = 0.5f;
    /// <summary>
    /// The digits have stopped by then: pressed at 1.083, they scroll for 0.4 seconds, until 1.483.
    /// </summary>
    private const float BrightenTime = 1.533f;

    public required Node StopwatchTransform { get; init; }

    public required MaskController MaskController { get; init; }

    public Tween Build() => DoStopwatch();

    private Sequence DoStopwatch() => Tweens.Sequence()
        .Link(StopwatchTransform)
        .WhenStarted(() => StopwatchTransform.SetActive(true))
        .Append(MaskController.ShowMask(MaskDuration))
        .InsertCallback(PressTime, SendUIMessage)
        .Insert(BrightenTime, MaskController.HideMask(MaskDuration))
        .WhenCompleted(() => StopwatchTransform.SetActive(false));

    private static void SendUIMessage() => new GameUI.Stopwatch(StopwatchFunctionManager.ExtraTime).Publish();
}

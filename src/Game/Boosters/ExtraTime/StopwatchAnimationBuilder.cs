using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>The stopwatch appears over a dimmed screen, and tells the interface of its seconds when its button dips.</summary>
public sealed class StopwatchAnimationBuilder(Node stopwatch, MaskController maskController) : IAnimationBuilder
{
    public const float PressTime = 1.083f;

    private const float MaskDuration = 0.5f;
    private const float BrightenTime = 1.533f;

    public Tween Build() => DoStopwatch();

    private Sequence DoStopwatch() => Tweens.Sequence()
        .Link(stopwatch)
        .WhenStarted(() => stopwatch.SetActive(true))
        .Append(maskController.ShowMask(MaskDuration))
        .InsertCallback(PressTime, SendUIMessage)
        .Insert(BrightenTime, maskController.HideMask(MaskDuration))
        .WhenCompleted(() => stopwatch.SetActive(false));

    private static void SendUIMessage() => new GameUI.Stopwatch(StopwatchFunctionManager.ExtraTime).Publish();
}

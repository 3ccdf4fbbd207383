/*
 * Registers and builds a one-shot show of a stopwatch that pops up, is pressed, rings and shrinks
 * away. Build layers it in three: a sheet with dimming and rays behind, an overlay camera with the
 * model, and a front sheet with digits, sparks and gain label. Run moves parts of all three on one
 * timeline, timed around Press and Rings. The digits read the countdown variable that Register
 * creates for the settings, so Register has to come before Build.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Models;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.Channels;
using static Vantrel.Content.Boosters.ShowParts;

namespace Vantrel.Content.Boosters;

/// <summary>The stopwatch pops up, its button dips, hand and digits run on by a minute, and it rings itself away.</summary>
internal static class StopwatchShow
{
    public const string Address = "Boosters/Stopwatch";

    private const string LoadingAddress = "Boosters/StopwatchLoading";
    /// <summary>
    /// Taken from the builder so that the show and the game's own timing agree. Keys in Run are
    /// placed at 0.8 and at Press - 0.08, so Press has to stay above 0.88 for them to remain in
    /// order.
    /// </summary>
    private const float Press = StopwatchAnimationBuilder.PressTime;
    /// <summary>
    /// Falls 0.017 s after a digit scroll that begins at Press has ended. It has to stay below
    /// 1.76, the next fixed time in _size.
    /// </summary>
    private const float Rings = Press + StopwatchGameTimer.ScrollDuration + 0.017f;
    private const float IsGone = 2.03f;

    /// <summary>
    /// Run gives this curve and _tilt to both the model and the digits, which are drawn on
    /// different layers and would come apart if their curves differed.
    /// </summary>
    private static readonly CurveKey[] _size =
    [
        (0, 0), (0.42f, 1, Ease.OutBack), (Press - 0.08f, 1), (Press, 0.94f, Ease.InQuad),
        (Rings, 1.1f, Ease.OutBack), (1.76f, 1.1f), (2, 0, Ease.InBack),
    ];

    /// <summary>
    /// After settling at 0 the watch shakes from Rings to 1.86 s in eight swings: 9 degrees, then
    /// about -8.3, and so on down to -4, before it returns to 0.
    /// </summary>
    private static readonly CurveKey[] _tilt =
    [
        (0, 40), (0.36f, -7, Ease.OutQuad), (0.56f, 3, Ease.InOutSine), (0.76f, 0, Ease.InOutSine),
        .. Jiggle(Rings, 1.86f, 8, 9, 4),
    ];

    public static StopwatchLoading Loading => Assets.Require<StopwatchLoading>(LoadingAddress);

    public static void Register()
    {
        Assets.Register(LoadingAddress, () =>
        {
            // Both settings hold this one variable, so control and variant share a countdown, and
            // the digits can read it from whichever is in use.
            var time = Assets.Adopt(new IntVariable());
            return new StopwatchLoading
            {
                StopwatchControl = Settings(time),
                StopwatchVariant = Settings(time),
                ReactiveChannel = Assets.Adopt(new BoolReactiveChannel()),
            };
        });
        Assets.RegisterTemplate(Address, Build, () => Prepare("Models/BoosterStopwatch"));
    }

    private static StopwatchSettings Settings(IntVariable time) =>
        Assets.Adopt(new StopwatchSettings { EnvironmentReference = Address, GameCountdownVariable = time });

    private static void Build(Node root)
    {
        var back = root.Sheet("Back", DrawPass.HighLight);
        root.Add(new MaskController { Mask = back.Dimming() });
        var rays = back.Rays(540, 960, 1500, degreesPerSecond: 24).Faded(0).Node;
        // The cameras stand apart along x, the saucer's at 100, this one at 200 and the fire's at
        // 300, which keeps their models out of each other's view.
        var stopwatch = root.OverlayCamera(x: 200).Centre("Stopwatch");
        BoosterStopwatch.Build(stopwatch);
        // AddFront runs first, as an argument, because Run looks up "Digits", "Sparks/Burst" and
        // "Gain" at once and counts on finding them.
        stopwatch.Add(StatePlayer.Once(Run(rays, AddFront(root))));
        var events = stopwatch.Add<StopwatchAnimationEvents>();
        events.EnterEvent.Sounds("ClockTick");
        events.ExitEvent.Sounds("ClockRing");
        root.Add(new StopwatchEnvironment { Stopwatch = stopwatch });
    }

    /// <summary>Builds what lies over the model: the digits, and the label with the added seconds that jumps out of the button.</summary>
    private static Node AddFront(Node root)
    {
        var front = root.Sheet("Front", DrawPass.Overlays);
        var digits = front.Label("00:00", 540, 960, 132).RunningTo(Color.Hex(0xFFF3A8)).AsClock().Named("Digits");
        digits.Node.Add(new StopwatchGameTimer
        {
            CountdownText = digits,
            GameCountdownReference = new IntReference { Variable = Loading.StopwatchSettings.GameCountdownVariable },
        });
        front.Part("Sparks", 540, 610).AddEffect("Effects/SymbolHit", active: false).Named("Burst");
        front.Label($"+{StopwatchFunctionManager.ExtraTime}s", 540, 600, 140, Tone.Green).RunningTo(Tone.Green.Top).Named("Gain").Hidden();
        return front;
    }

    /// <summary>
    /// "Button" and "Hand" are found below the stopwatch, while rays and front parts lie outside it
    /// and are passed as nodes. The hand starts at 120 degrees and drops by 30 in each of four
    /// ticks, such as 120 to 90 between 0.1 and 0.22 s, reaching 0 at 0.82 s. It waits there until
    /// Press, then makes two full turns to -720 by Rings. The gain label becomes active at Press,
    /// and its last keys at 1.98 s come before the timeline ends.
    /// </summary>
    private static Timeline Run(Node rays, Node front) => new Timeline("Run", IsGone)
        .Signal<StopwatchAnimationEvents>(0, events => events.RaiseEnterEvent())
        .Signal<StopwatchAnimationEvents>(Press, events => events.RaiseWorkEvent())
        .Signal<StopwatchAnimationEvents>(Rings, events => events.RaiseExitEvent())
        .Scale(_size).Angle(_tilt)
        .On("Button").Y((0.8f, 2.91f), (Press - 0.08f, 3.08f, Ease.OutQuad), (Press, 2.58f, Ease.InQuad),
            (Press + 0.12f, 2.58f), (Press + 0.34f, 2.91f, Ease.OutBack))
        .On("Hand").Angle([.. Ticks(), (Press, 0), (Rings, -720, Ease.OutCubic)])
        .On(rays).Alpha((0.1f, 0), (0.5f, 0.45f), (Press, 0.45f), (Press + 0.15f, 0.9f), (1.6f, 0.6f), (1.95f, 0))
        .On(front.Find("Digits")!).Scale(_size).Angle(_tilt)
        .On(front.Find("Sparks/Burst")!).Burst(Press)
        .On(front.Find("Gain")!).Active(Press).Scale((Press, 0), (Press + 0.25f, 1, Ease.OutBack), (1.72f, 1), (1.98f, 0.3f, Ease.InQuad))
        .OffsetY((Press, 0), (Press + 0.3f, 150, Ease.OutCubic), (1.66f, 160), (1.98f, 450, Ease.InQuad)).Alpha((1.88f, 1), (1.98f, 0));

    /// <summary>The hand's keys before the button is pressed: four ticks, in time with "ClockTick", that bring it up to twelve.</summary>
    private static IEnumerable<CurveKey> Ticks() => Enumerable.Range(0, 4)
        .SelectMany(tick => (CurveKey[])[(0.1f + 0.2f * tick, 30 * (4 - tick)), (0.22f + 0.2f * tick, 30 * (3 - tick), Ease.OutBack)]);
}

/*
 * Builds the bar at the bottom of a level that holds the collected items, and the warning drawn
 * over it. AddTo sizes the plate from the number of wells, places the wells on it and passes them,
 * with a separate node for the items, to CollectionSlotBehaviour. AddWarning turns the events of
 * CollectWarning into one flag, and the state player from WarningPlayer reads that flag to fade
 * the red frame in, pulse it and fade it out.
 */
using SkiaSharp;
using Vantrel.Content.Configuration;
using Vantrel.Game.Core;
using Vantrel.Game.LevelScene.Slots;

namespace Vantrel.Content.Stages.Level;

/// <summary>The violet frame with its wells, the holders of the collected items, and the red warning.</summary>
internal static class SlotBar
{
    public const float WellSize = 118;

    /// <summary>
    /// The distance between the middles of neighbouring wells. With wells of 118 it leaves a gap of
    /// 8.
    /// </summary>
    private const float Pitch = 126;
    private const float Border = 18;
    private const float Height = 168;
    private const float Radius = 42;
    private const float MiddleY = 1552;
    private const float PulseSeconds = 0.5f;

    public static void AddTo(LevelStage stage)
    {
        var count = stage.IsTutorial ? SlotCapacity.Standard : SlotCapacity.WithExtraSlot;
        // The outer wells reach half a well beyond their middles, and the border is added on both
        // sides. Seven wells, for example, give 6 * 126 + 118 + 36 = 910.
        var width = (count - 1) * Pitch + WellSize + 2 * Border;
        var bar = stage.SlotCanvas.Plate(540, MiddleY, width, Height, Tone.Violet, Radius, gleam: false).Named("SlotBar").Node;
        AddWarning(bar);

        // The middle of the first well lies at 18 + 59 = 77, and the next at 203. The same inset
        // is used from the top, so the border is equal at the top and at both ends.
        const float Inset = Border + WellSize / 2;
        Rect[] wells =
        [
            .. Enumerable.Range(0, count).Select(index =>
                bar.Inset(Inset + index * Pitch, Inset, WellSize, WellSize, InsetShape.Place).Named($"Well {index}").Rect),
        ];

        // CollectionSlot tilts each holder by 25 degrees more. Together that shows an item upright, seen a little from above.
        var holders = new Node("Holders", stage.Root) { LocalAngles = new(50, 0, 0), LocalScale = new(1.25f) };
        bar.Add(new CollectionSlotBehaviour
        {
            CollectionSlot = new(new TransformObjectPool(holders), LevelStage.SlotObjectScale),
            InitSlotTransforms = wells,
            GameUiVariable = LevelChannels.LayoutSwitch,
        });

        // The last well is the extra slot just because count included it above, so this test and
        // the choice of count must stay in step.
        if (!stage.IsTutorial)
            ExtraSlotButton.AddTo(wells[^1].Node, stage.Flights);
    }

    private static void AddWarning(Node bar)
    {
        var frame = bar.Overlay("Warning").Add(new Image { Sprite = new WarningShape(), Alpha = 0 }).Node;
        var look = frame.Add(new GridWarning { Animator = frame.Add(WarningPlayer()) });
        var warning = bar.Add(new CollectWarning { ScaleAdaptTarget = frame });
        warning.OnWarning.Bind(() => look.SetWarning(true));
        warning.OnWarningCancel.Bind(() => look.SetWarning(false));
        warning.OnWarningStop.Bind(() => look.SetWarning(false));
        // A stop also cancels the look, after the flag has been cleared by the binding before it.
        // A mere cancel clears the flag and lets the fade play.
        warning.OnWarningStop.Bind(look.Cancel);
    }

    /// <summary>
    /// Rise takes 0.1 seconds to full strength and leads into Pulse, which loops between 1 and 0.45
    /// until the flag is cleared.
    /// </summary>
    private static StatePlayer WarningPlayer() => new()
    {
        DefaultState = GridWarning.None,
        States =
        [
            new Timeline(GridWarning.None, 0).Alpha((0, 0)),
            new(new Timeline("Rise", 0.1f).Alpha((0, 0), (0.1f, 1)))
            {
                Next = "Pulse",
                When = player => player.GetBool(GridWarning.Warning),
            },
            new(new Timeline("Pulse", PulseSeconds)
                .Alpha((0, 1), (PulseSeconds / 2, 0.45f, Ease.InOutSine), (PulseSeconds, 1, Ease.InOutSine)))
            {
                // Pulse begins and ends at 1, which is also where Rise ends, so neither the entry
                // nor the loop jumps.
                Loops = true,
            },
            new(new Timeline("Fade", 0.2f).Alpha((0, 0.7f), (0.2f, 0)))
            {
                // The flag is also false while nothing is shown, so without the test of the
                // current state the fade would start from None. It begins at 0.7, between the
                // extremes of the pulse.
                When = player => player.CurrentState is "Rise" or "Pulse" && !player.GetBool(GridWarning.Warning),
            },
        ],
    };

    /// <summary>A red, glowing copy of the bar's frame.</summary>
    private sealed record WarningShape : SlicedShape
    {
        private const float Glow = 16;

        /// <summary>
        /// The glow needs room outside the frame: 64 on each side, of which 16 is the grown shape
        /// and 48 is left for its soft edge.
        /// </summary>
        public override Edges Overhang(Vector2 size) => new(4 * Glow);

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            canvas.Draw(Painting.Whole(size).Grown(Glow), Radius + Glow, Painting.Fill(Tone.Red.Bottom).Soft(Glow * 0.9f));
            new PlateShape(Tone.Red, Radius, Gleams: false).Paint(canvas, size);
        }

        /// <summary>
        /// The ends have to cover the corner and the overhang, 42 + 64 = 106, so that stretching
        /// the middle leaves the curves intact.
        /// </summary>
        protected override float Ends(float height) => Radius + 4 * Glow;
    }
}

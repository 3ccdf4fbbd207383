/*
 * Builds two piggy bank screens around the same PigFigure and the same kind of slider. BuildDialog
 * shows the jar and hands a PigBankBroker the button, the burst, the reward and the claim button.
 * BuildWindow hands a PiggyBankWindowController the slider, the coin effect and two looping-length
 * timelines under the state names that it defines. In both, the pig follows the slider, so whoever
 * moves the slider also fills the belly.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Shop.Tables;
using Vantrel.Content.Sounds;
using Vantrel.Game.Events.PiggyBank;
using static Vantrel.Content.Effects.Recipes.HomeEffects;

namespace Vantrel.Content.Views.Events;

/// <summary>The dialog in which the pig is broken, and the window in which it is fed.</summary>
internal static class PigDialogs
{
    /// <summary>
    /// The pig, its halo, the burst and the reward icon all use this height, so that each takes the
    /// place of the one before it.
    /// </summary>
    private const float PigY = 660;
    private const float PigSize = 520;
    private const float FadeSeconds = 0.1f;
    private const float WindowSeconds = 2;

    public static void BuildDialog(Node root)
    {
        var dialog = root.Dialog("Piggy Bank", height: 1340, top: 280, tone: Tone.Pink);
        var jar = dialog.Panel;
        var stage = root.Overlay("Stage");
        // The panel moves from the dialog to the stage, so that PopIn scales it together with the
        // burst, the reward and the claim button. Those are its siblings and can be shown without
        // it. The dark layer stays outside and only fades.
        jar.SetParent(stage, keepWorld: false);
        jar.Halo(540, PigY, 560, 440, Tone.Pink.Top.WithAlpha(0.4f), 50);
        var pig = PigFigure.Build(jar, 540, PigY, PigSize);
        var slider = AddSlider(jar, 1086, Palette.SecondText);
        pig.Follow(slider);
        jar.Paragraph(
            $"Win levels to add coins, up to {PigBankManager.FullAmount}. With {PigBankManager.BreakableAmount} or more, you can break it!",
            540, 1268, 800, 130, 42);
        var button = jar.Button("Break", 540, 1452, Tone.Green).Costly().NeverGrey();
        // Taken before WithCaption adds the second label, since the Caption read after that is the
        // price.
        var breakText = button.Caption;
        var price = button.WithCaption("", 64).Caption;
        price.Node.Parent!.Require<StackLayout>().Spacing = 48;

        var view = root.Add(new PigBankBroker
        {
            PigBankBundleId = BundleCatalog.PiggyBank,
            Root = jar,
            Slider = slider,
            BrokenButton = button,
            BrokenButtonImage = button.Plate!,
            BreakText = breakText,
            Indicators = [price],
            NormalSprite = new PlateShape(Tone.Green),
            GraySprite = new PlateShape(Tone.Grey),
            NormalOutLine = Tone.Green.Lettering,
            GrayOutLine = Tone.Grey.Lettering,
            Congratulation = AddBurst(stage),
            GoodItem = PopIn(stage.Icon("Gold1000", 540, PigY, 440).Node),
            PigBankBrokenValue = stage.Counter("GoldCoins", "", 552, 970, 260, height: 84, solid: true).Text,
            ClaimButton = PopIn(stage.Button("Claim", 540, 1230, Tone.Green, 600, 186).OnEscape().Node),
        });
        button.OnClick(view.BreakNow);
        // Closing the dialog claims as well, so the cross, the claim button and its escape key all
        // leave by the same way.
        dialog.CloseButton(view.Claim);
        view.ClaimButton.Require<Button>().OnClick(view.Claim);
        PopIn(stage, from: 0.8f);
        // The dark layer's own alpha is the end of the fade, so a change of its strength needs no
        // change here.
        PlayOnce(dialog.Dark.Node, new Timeline("Darken", FadeSeconds).On("").Alpha((0, 0), (FadeSeconds, dialog.Dark.Alpha)));
    }

    /// <summary>
    /// Ease.OutBack carries the scale a little past 1 before it settles at 0.3 seconds. The node is
    /// opaque after 0.1, so the overshoot is seen in full. Returns the node, so that a call can
    /// wrap the place where the node is built.
    /// </summary>
    private static Node PopIn(Node node, float from = 0.3f) =>
        PlayOnce(node, new Timeline("PopIn", 0.3f).On("").Scale((0, from), (0.3f, 1, Ease.OutBack)).Alpha((0, 0), (FadeSeconds, 1)));

    /// <summary>
    /// Runs on unscaled time, so the entry also plays while the game's time is slowed or stopped.
    /// </summary>
    private static Node PlayOnce(Node node, Timeline entry) => node.Add(StatePlayer.Once(entry), player => player.Unscaled = true).Node;

    /// <summary>A bar that takes no input, with marks where the jar becomes breakable and full.</summary>
    private static Slider AddSlider(Node parent, float y, Color markColor)
    {
        const float Width = 700;
        const float Height = 52;
        var bar = parent.Bar(540, y, Width, Height, Tone.Gold);
        bar.Fill.Rect.Stretch();
        // The tick stands at the middle of the bar, 350, and matches the label of the breakable
        // amount as long as that amount is half of the full one.
        bar.Root.Node.Image(null, Width / 2, Height / 2, 6, Height).Tinted(Palette.Ink);
        // A label stands at its share of the width. The full amount would fall at 700, and is held
        // at 674 so that the number does not stick out beyond the bar.
        foreach (var mark in (int[])[PigBankManager.BreakableAmount, PigBankManager.FullAmount])
            bar.Root.Node.Plain($"{mark}", Math.Min(Width * mark / PigBankManager.FullAmount, Width - 26), Height + 40, 40, markColor);
        // Max is the full amount, so the share that the pig follows runs from empty to full with
        // the coins.
        return bar.Root.Node.Add(new Slider
        {
            Max = PigBankManager.FullAmount,
            Fill = bar.Fill.Rect,
            Interactable = false,
            CatchesTaps = false,
        });
    }

    /// <summary>The pig swells, trembles and bursts, and rays open where it stood.</summary>
    private static Node AddBurst(Node stage)
    {
        var burst = stage.Overlay("Congratulation").Hidden();
        burst.Night();
        burst.Halo(540, PigY, 620, 620, Tone.Pink.Bottom.WithAlpha(0.5f), 110);
        var rays = burst.Rays(540, PigY, 1300, degreesPerSecond: 24).Tinted(Tone.Violet.Top);
        // The pig has a layer of its own, so that the timeline can switch it off while the rays
        // stay.
        var whole = burst.Overlay("Whole");
        var pig = PigFigure.Build(whole, 540, PigY, PigSize);
        // This second pig follows no slider, so its belly is set to full by hand.
        pig.Coins.FillAmount = 1;
        burst.Part("Burst", 540, PigY).AddEffect("Effects/PigBurst");
        // PigBursts times the sound, the end of the swelling, the pig's disappearance and the
        // start of the rays, so changing it moves them together. It must lie between 0.32 and 0.8
        // to keep the keys in order.
        return burst.Add(StatePlayer.Once(new Timeline("Break", 1)
            .Sound(PigBursts, "PigBreak")
            .On(whole).Active(0, PigBursts)
            .On(pig.Node).Scale((0, 1), (0.1f, 0.92f), (PigBursts, 1.2f, Ease.InQuad))
            .Angle((0, 0), (0.06f, 4), (0.13f, -5), (0.2f, 6), (0.26f, -7), (0.32f, 8), (PigBursts, -6))
            .On(rays.Node).Scale((PigBursts, 0), (0.8f, 1, Ease.OutCubic)))).Node;
    }

    public static void BuildWindow(Node root)
    {
        root.AsScreen().DarkLayer();
        var figure = root.Part("Figure", 540, 880);
        // The gauge starts invisible, and the controller receives it as its SliderGroup.
        var gauge = root.Overlay("Gauge").Add(new Group { Alpha = 0 });
        figure.Rays(0, 0, 1000);
        var coins = figure.Part("Slot", -44, -170).AddEffect("Effects/CoinsEnter");
        // Otherwise the coins would burst out as soon as the window is activated, rather than when
        // the effect is played.
        coins.Node.AllBelow<Particles>().ForEach(system => system.PlayOnActivation = false);
        var pig = PigFigure.Build(figure, 0, 0, 600);
        var slider = AddSlider(gauge.Node, 1260, Color.White);
        pig.Follow(slider);
        root.Add(new PiggyBankWindowController
        {
            SpinGraphicAnimation = pig.Node.Add(new StatePlayer { States = [Hops(), Wobbles()] }),
            ProgressImage = slider,
            SliderGroup = gauge,
            CoinEnterEffect = coins,
            EntryDuration = 0.3f,
            ProgressDuration = 1.2f,
            ContentObjects = [figure, gauge.Node],
        });
    }

    /// <summary>
    /// Three hops start at 0.8, 1.2 and 1.6. Each lasts 0.39 seconds, just under the 0.4 between
    /// them, so the joined keys stay in order. The last one ends at 1.99, within the two seconds of
    /// the timeline.
    /// </summary>
    private static Timeline Hops()
    {
        float[] hops = [0.8f, 1.2f, 1.6f];
        return new Timeline(PiggyBankWindowController.FillingState, WindowSeconds).On("")
            .Squash([.. hops.SelectMany(Squashes)])
            .OffsetY([.. hops.SelectMany(Heights)]);

        // The pig is flattest at 0.08, the moment at which Heights lets it leave the ground, and
        // both curves are back at rest at 0.39. The first hop thus crouches at 0.88, peaks at 1.04
        // and lands at 1.19.
        static CurveKey[] Squashes(float time) => [(time, 1), (time + 0.08f, 0.9f, Ease.OutQuad), (time + 0.2f, 1.06f), (time + 0.39f, 1)];
        static CurveKey[] Heights(float time) => [(time + 0.08f, 0), (time + 0.24f, 44, Ease.OutQuad), (time + 0.39f, 0, Ease.InQuad)];
    }

    private static Timeline Wobbles()
    {
        // Nine angles make eight swings of 0.25 seconds, so the last key falls exactly at 2. The
        // divisor 8 below must remain one less than the number of angles. Starting and ending at 0
        // leaves the pig upright.
        int[] angles = [0, -6, 6, -6, 6, -6, 6, -6, 0];
        return new Timeline(PiggyBankWindowController.FullState, WindowSeconds).On("")
            .Angle([.. angles.Select((angle, swing) => new CurveKey(swing * WindowSeconds / 8, angle, Ease.InOutSine))]);
    }
}

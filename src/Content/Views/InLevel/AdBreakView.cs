/*
 * Builds the offer that interrupts a level, the countdown after it, and the node in the level
 * scene that controls both. Register stores the two builders under their addresses. AddController
 * gives the controller the offer's address and a canvas to show it on, and the offer's view in
 * turn holds the countdown's address. Within the offer, a timeline started with the screen brings
 * in the buttons one after another, and a second timeline, handed to the view, describes how an
 * item grows.
 */
using Vantrel.Content.Ads;
using Vantrel.Content.Sounds;
using Vantrel.Game.LevelScene.AdBreak;
using Timer = Vantrel.Game.LevelScene.AdBreak.Timer;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The offer to make three items big for a video, and the countdown back into the level.</summary>
public static class AdBreakView
{
    /// <summary>
    /// Serves both as the template's key and as the controller's InsertScreenObj, so the two can't
    /// drift apart.
    /// </summary>
    public const string Address = "UI/InsertScreen";

    private const string CountdownAddress = "UI/ReadyCountdown";
    private const float GrowSeconds = 0.6f;

    /// <summary>
    /// The advert follows a tap on the offer without a cover that would hide the wait for its picture. So that is painted before the
    /// buttons take taps, but after the offer's own first frame.
    /// </summary>
    private const float PaintingSeconds = 0.1f;

    public static void Register()
    {
        Assets.RegisterTemplate(Address, Build);
        Assets.RegisterTemplate(CountdownAddress, BuildCountdown);
    }

    /// <summary>Gives a level scene its controller.</summary>
    public static void AddController(Node root)
    {
        var node = new Node("AdBreak", root);
        // Order 1 gives the offer a canvas of its own, apart from the level's.
        var screenRoot = node.RootCanvas("InsertScreenRoot", order: 1).Node;

        // The offer closes long before the break is over, so this keeps taps from the level's buttons until the break ends.
        screenRoot.Add(new Blocker());
        node.Add(new InsertScreenController
        {
            LevelBiggyTimer = node.Add(new Timer { IsLog = false }),
            InsertScreenObj = Address,
            InsertScreenRoot = screenRoot,
            InoutAudio = SoundCatalog.Clip("ChestPop"),
        });
    }

    private static void Build(Node root)
    {
        var dialog = root.Dialog("Need a hand?", height: 1010, top: 440);
        var panel = dialog.Panel;
        AddPicture(panel);
        panel.Paragraph("Watch an ad to make three matching items big!", 540, 970, 760, 140, 50);
        var accept = panel.Button("Make them big", 540, 1140, Tone.Gold, 740).WithIcon("Video").Costly().NeverGrey();
        var decline = panel.Button("No thanks", 540, 1318, Tone.Milk, 460, 120).NeverGrey().OnEscape();

        // The overlay is added after the picture and the buttons, so the bubble lies over them
        // when it is shown.
        var help = panel.Overlay("Hint");
        var hint = help.RoundButton("Help", dialog.Right - 40, dialog.Top + 46, Tone.Blue).NeverGrey();
        const string Advice = "Big items are easy to spot.\nThey stay big until you make others big.";
        var bubble = help.Bubble(Advice, 710, 276, 640, 218, tailOffset: 250);
        // Keeps a tap on the open bubble from reaching what lies beneath it.
        bubble.Ground.CatchesTaps = true;

        var view = root.Add(new InsertScreenView
        {
            Panel = panel,
            HintObj = bubble.Node.Hidden(),
            HintEvent = help.Add(new HintEvent()),
            ReadyViewAsset = CountdownAddress,
            CountDownAudioAsset = SoundCatalog.Folder + "TimeStar",
            Growth = new ItemGrowth(Growing(), SoundCatalog.Clip("item-claim"), "Effects/Trail"),
        });
        var buttons = root.Add(new ButtonUIHandle(
            accept.OnClick(view.OnGetClick),
            decline.OnClick(view.OnCloseClick),
            hint.OnClick(view.OnHintClick)));
        // Lets the buttons in by turns: accept at 0.5 s, decline at 0.6 s and help at 0.7 s, the
        // timeline's full length. The advert's picture is painted at 0.1 s, which leaves 0.4 s
        // before the first of them. The painting is detached, so the timeline doesn't wait for it.
        // Keep PaintingSeconds below 0.5 if these times change.
        root.Add(StatePlayer.Once(new Timeline("Open", 0.7f)
            .Call(0, buttons.StartEvent)
            .Call(PaintingSeconds, static () => HouseAds.PaintNextPicture().Detach())
            .Call(0.5f, buttons.SetGetButton)
            .Call(0.6f, buttons.SetNoButton)
            .Call(0.7f, buttons.SetHintButton)));
    }

    /// <summary>
    /// The order of adding sets what covers what: the halo goes behind the toys and the sparkles on
    /// top. The side toys reach from 220 to 400 and from 680 to 860, just touching the middle one
    /// at 400 to 680. Turning them pushes their corners under it, which is why the middle one is
    /// added last.
    /// </summary>
    private static void AddPicture(Node panel)
    {
        panel.Halo(540, 750, 520, 200, Tone.Gold.Top.WithAlpha(0.7f), blur: 40);
        var toy = Surfaces.SpriteAt("Toys/RubberDuck");
        panel.Image(toy, 310, 780, 180, 180).Turned(-14);
        panel.Image(toy, 770, 780, 180, 180).Turned(14);
        panel.Image(toy, 540, 740, 280, 280);
        panel.Picture("Sparkle", 400, 650, 80);
        panel.Picture("Sparkle", 690, 640, 56);
    }

    /// <summary>
    /// Drives one item from share 0 to 1 in 0.6 s. Ease.OutBack overshoots, so Grow must accept
    /// shares a little above 1. The particles start at a third of a second, just past the halfway
    /// point, and EndEvent comes with the last key.
    /// </summary>
    private static Timeline Growing() => new Timeline("Grow", GrowSeconds)
        .Number<AnimationEvents>((item, share) => item.Grow(share), (0, 0), (GrowSeconds, 1, Ease.OutBack))
        .Signal<AnimationEvents>(0, item => item.StartEvent())
        .Signal<AnimationEvents>(1 / 3f, item => item.PlayParticleSystem())
        .Signal<AnimationEvents>(GrowSeconds, item => item.EndEvent());

    private static void BuildCountdown(Node root)
    {
        const float Beat = InsertScreenView.BeatSeconds;
        root.AsScreen().DarkLayer().Faded(0.35f);
        var count = new Timeline("Count", 2);
        // Digit number index is active from index * Beat to the next beat, so 3 starts at 0, 2 at
        // one beat and 1 at two beats. It pops up within 0.25 s and fades from 0.5 s to the end of
        // its beat, so Beat must stay above 0.5. The timeline's length of 2 has to hold three
        // beats.
        foreach (var (index, digit) in "321".Index())
        {
            var start = index * Beat;
            count.On(root.Label($"{digit}", 540, 865, 380).RunningTo(Tone.Gold.Top).Node).Active(start, start + Beat)
                .Scale((start, 0.3f), (start + 0.25f, 1, Ease.OutBack)).Alpha((start + 0.5f, 1), (start + Beat, 0));
        }

        // Runs on unscaled time, so the count goes on while the game's time is slowed or stopped.
        root.Add(StatePlayer.Once(count)).Unscaled = true;
    }
}

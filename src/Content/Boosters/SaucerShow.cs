/*
 * Registers and builds a timed show in which a saucer flies in, opens a beam, and leaves. The
 * settings asset points to the template by Address, and Build makes the template's node tree: an
 * overlay camera, the craft with its beam, the events and the light layers. Flight then drives
 * that tree as a one-shot timeline, which finds nodes by path and raises the events at fixed
 * times. Node names in Build and paths in Flight must therefore change together.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Models;
using Vantrel.Content.Sounds;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core;
using static Vantrel.Content.Boosters.ShowParts;

namespace Vantrel.Content.Boosters;

/// <summary>The show of the magnet booster: the saucer swoops in, opens its beam, swallows the lifted items and shoots off.</summary>
internal static class SaucerShow
{
    public const string Address = "Boosters/Saucer";

    private const string SettingsAddress = "Boosters/SaucerSettings";
    /// <summary>
    /// The pass and the controller in AddLight both take this number, and the two must agree for
    /// the rim to fall on the objects that were put on the layer.
    /// </summary>
    private const int RimLayer = 3;
    /// <summary>
    /// Seconds on the Flight timeline, in rising order. The beam closes 0.16 s after Leaves, while
    /// the craft is already moving off. IsGone is the timeline's length and also sets how far the
    /// disc turns: 360 * 2.8 / 1.2 = 840 degrees.
    /// </summary>
    private const float Arrives = 0.6f, Leaves = 1.92f, BeamIsShut = 2.08f, IsGone = 2.8f;
    /// <summary>
    /// HoverY and ParkedY count from the middle of the camera's view, where the craft's parent
    /// stands. UndersideY counts from the craft, because it moves the craft's child "BeamDots".
    /// </summary>
    private const float HoverY = 370 * Pixel, ParkedY = (960 + 500) * Pixel, UndersideY = -130 * Pixel;
    private const float SecondsPerTurn = 1.2f;
    /// <summary>
    /// Flight looks for "Lamp1" to "Lamp5" under the disc, so this has to match the lamps that the
    /// model has.
    /// </summary>
    private const int Lamps = 5;

    /// <summary>
    /// Shared by the cone's width and the scale of the dots, so that both shrink together, and end
    /// before BeamIsShut switches them off.
    /// </summary>
    private static readonly CurveKey[] _narrowing = [(1.82f, 1), (2.02f, 0.1f, Ease.InQuad)];

    public static UFOSettings Settings => Assets.Require<UFOSettings>(SettingsAddress);

    public static void Register()
    {
        Assets.Register(SettingsAddress, () => new UFOSettings { EnvironmentReference = Address, EdgeLightColor = Color.Hex(0x7CFFB2) });
        Assets.RegisterTemplate(Address, Build, () => Prepare("Models/Saucer"));
    }

    private static void Build(Node root)
    {
        var camera = root.OverlayCamera(x: 100);
        // Centre returns the node hidden, and Build leaves it so.
        var ufo = camera.Centre("UFO");
        var craft = new Node("Craft", ufo);
        Saucer.Build(craft);
        AddBeamDots(craft);
        AddEvents(ufo);
        // The player sits on the "UFO" node, so paths such as "Craft/Hull" start there, and the
        // signals need the UFOAnimationEvents that AddEvents puts on the same node.
        ufo.Add(StatePlayer.Once(Flight()));
        AddLight(root);
        // "Carrier" hangs on the root and not on the UFO node, so what is placed in it does not
        // inherit the hidden state or the movement of the craft. If the main camera's anchor is
        // empty, positions are converted from the overlay camera to itself.
        root.Add(new UFOEnvironment
        {
            UFO = ufo,
            MoveTarget = craft,
            MovedGameObjectsParent = new Node("Carrier", root),
            MainCameraAnchor = CoreAssets.MainCamera,
            UICameraAnchor = CoreAssets.UICamera,
            PositionConversion = root.Add(new PositionConversion
            {
                SourceCamera = camera,
                TargetCamera = CoreAssets.MainCamera.Value ?? camera,
            }),
            OneShotVibrationChannel = Pulse(),
        });
    }

    /// <summary>
    /// Starts inactive; Flight finds it by this name and shows it from Arrives until BeamIsShut.
    /// </summary>
    private static void AddBeamDots(Node craft) => craft.AddEffect("Effects/BeamDots", active: false).Named("BeamDots").Scale = 135;

    private static void AddEvents(Node ufo)
    {
        // The exit event gets no sound here: the departure's "Swish" is a key of Flight at 2.35 s,
        // later than the exit signal at 1.92 s.
        var events = ufo.Add<UFOAnimationEvents>();
        events.EnterEvent.Sounds("SaucerHum");
        events.WorkEvent.Sounds("SaucerBeam");
    }

    private static void AddLight(Node root)
    {
        var rim = Material.Rim(Color.White);
        root.Add(new MaterialModifier { Material = rim });
        root.Add(new MaterialPass { RenderingLayerMask = RimLayer, Material = rim });
        root.Add(new RenderingLayerMaskController { RenderingLayerMask = RimLayer });
        root.Add(new HighLightController
        {
            PreviousMask = root.Sheet("Under", DrawPass.Collected).Dimming(),
            Mask = root.Sheet("Over", DrawPass.HighLight).Dimming(),
            MaskAlpha = 0.62f,
        });
    }

    /// <summary>While the saucer hovers, "Craft" stands still and only its hull moves, because the lifted items fly to "Craft".</summary>
    private static Timeline Flight() => new Timeline("Flight", IsGone)
        .Signal<UFOAnimationEvents>(0, events => events.RaiseEnterEvent())
        .Signal<UFOAnimationEvents>(Arrives, events => events.RaiseWorkEvent())
        .Signal<UFOAnimationEvents>(Leaves, events => events.RaiseExitEvent())
        .Sound(2.35f, "Swish")
        .On("Craft")
        .X((0, -7.6f), (0.42f, 0.6f, Ease.OutQuad), (Arrives, 0, Ease.InOutSine),
            (Leaves, 0), (2.2f, -0.7f, Ease.InOutSine), (2.7f, 5, Ease.InCubic))
        .Y((0, 7), (0.36f, HoverY - 0.6f, Ease.OutQuad), (Arrives, HoverY, Ease.InOutSine),
            (Leaves, HoverY), (2.2f, HoverY - 0.9f, Ease.InOutSine), (2.7f, ParkedY, Ease.InCubic))
        .On("Craft/Hull")
        .Angle((0, -24), (0.42f, 13, Ease.InOutSine), (0.68f, -4, Ease.InOutSine), (0.95f, 0, Ease.InOutSine),
            (Leaves, 0), (2.2f, 9, Ease.InOutSine), (2.5f, -22, Ease.InOutSine))
        .Squash([.. Jiggle(1.3f, 2, 7, -0.04f, -0.07f).Select(gulp => gulp with { Value = 1 + gulp.Value })])
        .On("Craft/Hull/Disc").AngleY((0, 0), (IsGone, 360 * IsGone / SecondsPerTurn))
        .On("Craft/Hull/Pilot").Angle([.. Jiggle(0.7f, 2.1f, 6, 8, 14)])
        .On("Craft/Cone").Active(Arrives - 0.05f, BeamIsShut)
        .ScaleY((Arrives - 0.05f, 0), (0.72f, 1, Ease.OutQuad), (1.94f, 1), (BeamIsShut, 0, Ease.InQuad))
        .ScaleX([(Arrives - 0.05f, 0.15f), (0.9f, 1, Ease.OutBack), .. _narrowing])
        .On("Craft/BeamDots").Active(Arrives, BeamIsShut)
        .Scale(_narrowing)
        .Y((Leaves, -440 * Pixel), (BeamIsShut, UndersideY, Ease.InQuad))
        .Each(Lamps, (timeline, lamp) => timeline.On($"Craft/Hull/Disc/Lamp{lamp + 1}").Track((node, _) => Blink(node, lamp)));

    /// <summary>
    /// Looks up the material once and returns the action that the timeline calls with its time.
    /// </summary>
    private static Action<float> Blink(Node lamp, int number)
    {
        const float BlinksPerSecond = 3;
        var material = lamp.Require<MeshRenderer>().Material;
        return time =>
        {
            // Glow runs between 0 and 1, and each lamp lags a fifth of a cycle behind the one
            // before. At time 0 lamp 0 has 1 and lamp 1 about 0.65; lamp 1 peaks 1/15 s later.
            // Without the cast, number / Lamps would be a whole-number division and give 0 for
            // each lamp, so they would blink together.
            var glow = 0.5f + 0.5f * MathF.Cos(MathF.Tau * (time * BlinksPerSecond - (float)number / Lamps));
            material.Color = Color.Lerp(Color.Hex(0xFF7A50), Color.White, glow);
            lamp.LocalScale = new Vector3(1 + 0.3f * glow);
        };
    }
}

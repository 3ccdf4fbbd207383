/*
 * Builds the combo display and binds it to one combo change event. AddTo makes the edge light,
 * explosion and text shooter first, then the controllers that drive them, and last the bar, which
 * it returns so that the stage can stop its decline at a win. Colours flow from the colour
 * controller into light and explosion, while the thresholds decide at which counts the louder
 * effects appear. Register has to run before a floating count is shot, because the shooter asks
 * for its template by address.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.LevelScene;
using Vantrel.Game.LevelScene.Combos;
using Vantrel.Game.Logic;

namespace Vantrel.Content.Stages.Level;

/// <summary>The combo bar, and the light, explosion and floating count of a long combo.</summary>
internal static class ComboHud
{
    private const string FloatingText = "UI/FloatingCombo";
    private const float TextSeconds = 1.1f;
    private const float BarX = 550;
    private const float BarY = 254;

    /// <summary>
    /// Paired by position with the tones of Palette.Combo: the first tone belongs to 3, the second
    /// to 5, the third to 8. Explosion and floating text are raised at the same values.
    /// </summary>
    private static readonly int[] _thresholds = [3, 5, 8];

    public static void Register() => Assets.RegisterTemplate(FloatingText, BuildFloatingText);

    public static ComboBar AddTo(LevelStage stage)
    {
        var hud = stage.Hud.Overlay("Combo");
        var light = AddEdgeLight(hud.Overlay("EdgeLight"));
        // Uses the bar's own coordinates, so explosions stay centred on the bar when BarX or BarY
        // changes.
        var bursts = hud.Part("Explosions", BarX, BarY);
        var explosion = bursts.Add(new ComboExplosion
        {
            ObjectPool = new RectObjectPool("UI/ComboExplosion", bursts),
            ExplosionDuration = 0.8f,
        });
        var texts = stage.Flights.Part("ComboTexts", 540, 420);
        // TextSeconds is both the time a text is lent out and the length of its Float timeline, so
        // a text goes back to the pool just as it has faded.
        var shooter = texts.Add(new ComboTextShooter
        {
            ObjectPool = new AssetReferenceObjectPool<ComboTextColorChanger>(FloatingText, texts),
            TextDuration = TextSeconds,
        });

        var colors = hud.Add(new ComboEdgeColorController
        {
            Colors = ByThreshold<ComboEdgeColorController.ColorMap>((tone, combo) => new(tone.Bottom, combo)),
        });
        colors.OnColorChangeEvent.Bind(light.SetEdgeLightColor);
        colors.OnColorChangeEvent.Bind(explosion.SetColor);

        // The colours are bound first, so that the other listeners already show the new colour.
        var change = hud.Add(new ComboListener()).OnComboChange;
        change.Bind(colors.OnComboChange);
        change.Bind(hud.Add(new ComboEdgeLightController { ComboEdgeLight = light }).OnComboChange);
        change.Bind(hud.Add(new ComboExplosionController { ComboExplosion = explosion, RaiseComboValues = _thresholds }).OnComboChange);
        change.Bind(hud.Add(new ComboTextController { ComboTextShooter = shooter, RaiseComboValues = _thresholds }).OnComboChange);
        // The controller reaches the bar's fill only through the ComboProgress anchor, which
        // AddBar provides further down, so it can be made before the bar exists.
        change.Bind(hud.Add(new ComboProgressSpriteController
        {
            ComboProgressTransformAnchor = CoreAssets.ComboProgress,
            SpriteMaps = ByThreshold<ComboProgressSpriteController.SpriteMap>((tone, combo) => new(new BarFillShape(tone), combo)),
        }).OnComboChange);
        // The connector is looked up once, here. One that is added to the scene later would not be
        // found, and the bar's game would stay null.
        return AddBar(hud, stage.Root.GetBelow<PlayConnector>());
    }

    /// <summary>
    /// Zip stops at the shorter list, so a tone without a threshold, or a threshold without a tone,
    /// is dropped silently. Extend both together.
    /// </summary>
    private static List<T> ByThreshold<T>(Func<Tone, int, T> map) => [.. Palette.Combo.Zip(_thresholds, map)];

    private static ComboBar AddBar(Node hud, PlayConnector? connector)
    {
        var progress = hud.Bar(BarX, BarY, 440, 36, Tone.Pink);
        progress.Fill.Node.Add(new TransformAnchorProvider { RuntimeAnchor = CoreAssets.ComboProgress });
        var badge = hud.Badge("X1", 320, BarY, 52, Tone.Pink);
        var pop = badge.Node.Add(new StatePlayer { States = [new Timeline("Pop", 0.25f).Scale((0, 1.3f), (0.25f, 1, Ease.OutBack))] });
        var bar = hud.Add(new ComboBar
        {
            ComboFrozenChannel = LevelAssets.ComboFrozen,
            Game = () => connector?.Game,
            ComboText = badge.Text,
            ComboProgressBar = progress,
        });
        // The badge pops each time the bar reports that its fill has ended: it starts at 1.3 times
        // its size and settles back to 1 in a quarter of a second.
        bar.FillEndEvent.Bind(() => pop.Play("Pop"));
        return bar;
    }

    private static ComboEdgeLight AddEdgeLight(Node layer)
    {
        const float FadeSeconds = 0.4f, Strength = 0.75f;
        var systems = layer.AddEffect("Effects/ComboEdge").Node.AllBelow<Particles>();
        // Keeps the particles from starting by themselves when the layer becomes active;
        // ComboEdgeLight receives the list and has charge of them.
        systems.ForEach(system => system.PlayOnActivation = false);
        // The group starts at alpha 0, so the light is unseen until the In state fades it to 0.75.
        // In and Out test the same flag with opposite results, so exactly one of them applies at a
        // time.
        layer.Add(new Group { Alpha = 0 });
        var player = layer.Add(new StatePlayer
        {
            States =
            [
                new(new Timeline("In", FadeSeconds).Alpha((0, 0), (FadeSeconds, Strength)))
                {
                    When = player => player.GetBool(ComboEdgeLight.ShowId),
                },
                new(new Timeline("Out", FadeSeconds).Alpha((0, Strength), (FadeSeconds, 0)))
                {
                    When = player => !player.GetBool(ComboEdgeLight.ShowId),
                },
            ],
        });
        return layer.Add(new ComboEdgeLight { EdgeLightAnimator = player, ParticleSystems = systems });
    }

    private static void BuildFloatingText(Node root)
    {
        var body = root.Part("Body", 0, 0);
        body.Halo(0, 0, 360, 150, Palette.Dusk.WithAlpha(0.55f), blur: 34);
        var sparks = body.AddEffect("UI/ComboText").Node.AllBelow<Particles>();
        body.Glyphs(GlyphSets.Combo, 0, 0).Named("Count");
        // These maps are keyed by the tone's index, 0, 1, 2 and so on, and not by the combo counts
        // 3, 5 and 8 that ByThreshold uses.
        root.Add(new ComboTextColorChanger
        {
            ParticleSystems = sparks,
            ColorMaps = [.. Palette.Combo.Select((tone, level) => new ComboTextColorChanger.ColorMap(level, tone.Bottom, Color.White))],
        });
        // The count springs up in the first 0.25 s, the body rises by 60 from 0.15 s on, and it
        // fades only from 0.8 s to the end. The paths need the names Body and Count given above.
        root.Add(StatePlayer.Once(new Timeline("Float", TextSeconds)
            .On("Body").OffsetY((0.15f, 0), (TextSeconds, 60, Ease.InOutSine)).Alpha((0.8f, 1), (TextSeconds, 0))
            .On("Body/Count").Scale((0, 0.2f), (0.25f, 1.2f, Ease.OutBack))));
    }
}

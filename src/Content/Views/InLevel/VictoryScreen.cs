/*
 * Builds the victory screen in two forms from one method. The locked form shows the multiply
 * button in grey with the level that unlocks it, and gives it neither shake nor click. AddShow
 * assembles the animated part, namely light, star, trumpets and amount, and hands it to the view.
 * The view reports the final stars through an event, which is bound here to the controller that
 * collects them.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Home.Records;
using Vantrel.Game.Screens.Winning;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The victory screen, and its form for the first levels, in which the stars cannot be multiplied yet.</summary>
internal static class VictoryScreen
{
    private const float StarY = 670;
    private const int Ripples = 4;

    /// <summary>Where the trumpets start. <see cref="VictoryShow"/> lifts them by 180 from here.</summary>
    private const float TrumpetY = 940;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/GameVictory", root => Build(root, locked: false));
        Assets.RegisterTemplate("Views/GameVictory/Lock", root => Build(root, locked: true));
    }

    private static void Build(Node root, bool locked)
    {
        root.AsScreen().Backdrop(Backgrounds.Victory).Node.Add<Blocker>();
        root.Rays(540, StarY, 2700).Faded(0.6f);
        var panel = root.Overlay("Panel");
        // Built before the show and the view, because the show needs its shake and the view its
        // caption.
        var multiply = panel.Button(null, 540, 1424, locked ? Tone.Grey : Tone.Gold, 640, 196).Named("Multiply").Costly().NeverGrey()
            .WithIcon(locked ? "Lock" : "Video", locked ? 124 : 148)
            .WithCaption(locked ? $"Lv.{UnlockLevels.StarMultiplier}" : "X2", locked ? 96 : 116);
        // In the locked form MultipleText is a hidden spare label, so whatever the view writes
        // there leaves the "Lv." caption alone.
        var view = root.Add(new GameVictoryView
        {
            Panel = panel,
            Show = AddShow(panel, locked ? null : multiply.AddShake()),
            MultipleBar = MultiplierBar.Build(panel, 1208, locked),
            MultipleButton = multiply,
            MultipleText = locked ? panel.Label("", 0, 0, 116).Hidden() : multiply.Caption,
        });
        // The button was built before the show and the multiplier bar, which would otherwise be
        // drawn over it.
        multiply.Node.SetAsLastSibling();
        if (!locked)
            multiply.OnClick(view.OnMultipleClick);
        view.AddAdLayers(toastY: 430);
        panel.Button("Claim", 540, 1654, Tone.Green, 460, 144).OnClick(view.OnClaimClick).OnEscape();
        root.Add(new DependencyScope());
        // This binding is the link between the two: the view does not hold the controller.
        view.FinalStarsEvent.Bind(root.Add(new GameVictoryController()).CollectStars);
    }

    private static VictoryShow AddShow(Node panel, TimelinePlayer? shake)
    {
        var lighting = panel.Overlay("Lighting").Hidden();
        lighting.Halo(540, StarY + 20, 460, 460, Color.Hex(0xFFF7B0, 0.9f), 70);
        lighting.AddEffect("UI/Confetti", unscaled: true);
        // Created before the trumpets and the ribbon, so the particles and ripples added to it
        // later still appear behind them.
        var behind = panel.Part("Behind", 540, StarY + 20);
        (Image Horn, Particles Ribbons)[] trumpets = [AddTrumpet(panel, side: -1), AddTrumpet(panel, side: 1)];
        panel.Ribbon("Victory", 540, 250);
        // Initializers run from top to bottom, and some of them build nodes. The big star comes
        // after the amount and so is drawn over its pill.
        return new VictoryShow
        {
            Lighting = lighting,
            StarParticleSystem = behind.AddEffect("Effects/VictoryStars", active: false, unscaled: true),
            BigStarRipples =
            [
                .. Enumerable.Range(0, Ripples).Select(_ =>
                    behind.Image(new RingShape(Palette.White(0.8f), Tone.Gold.Top.WithAlpha(0.6f), 12), 0, 0, 440, 440)),
            ],
            BurstStarParticleSystem = behind.AddEffect("Effects/VictoryBurst", active: false, unscaled: true),
            Trumpets = [.. trumpets.Select(trumpet => trumpet.Horn)],
            RibbonParticleSystems = [.. trumpets.Select(trumpet => trumpet.Ribbons)],
            StarsAmountText = AddAmount(panel),
            BigStar = panel.Picture("StarBig", 540, StarY, 540),
            PlayableDirector = shake,
        };
    }

    /// <summary>The left trumpet is the right one under a mirrored parent, so the show is free to animate the horn's own scale.</summary>
    private static (Image, Particles) AddTrumpet(Node panel, int side)
    {
        // Side -1 puts the trumpet at x 172 and side 1 at x 908, equally far from the middle at
        // 540.
        var mirror = panel.Part("Trumpet", 540 + side * 368, TrumpetY);
        mirror.LocalScale = new Vector3(side, 1, 1);
        var horn = mirror.Picture("Trumpet", 0, 0, 290);
        // The bell lies under the mirror, so its offset of 80 points outwards on both sides: to x
        // 92 on the left and x 988 on the right.
        var ribbons = mirror.Part("Bell", 80, -260).AddEffect("Effects/Ribbons", active: false, unscaled: true);
        return (horn, ribbons);
    }

    private static SpriteText AddAmount(Node panel)
    {
        // The star is larger than the pill is high and sticks out at its left end. It reaches to x
        // 86, and the digits, centred at 192 with a limit of 210, begin at 87.
        var pill = panel.Pill(556, 990, 320, 92).Node;
        pill.Icon("Star", 24, 42, 124);
        var digits = pill.Glyphs(GlyphSets.Digits, 192, 46, 66).Within(210);
        return digits.Node.Add(new SpriteText { TargetText = digits });
    }
}

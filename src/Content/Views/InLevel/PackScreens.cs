/*
 * Builds the two screens for a new pack and the small scene behind the second. The wrapped pack
 * wobbles until it is tapped, and the next screen shows halos at the places of its items with a
 * RawImage over them. The stage scene holds the items and a camera limited to their layer. Both
 * screens start from Shining, which paints the backdrop first and returns the panel for everything
 * else.
 */
using Vantrel.Content.Views.Figures;
using Vantrel.Game.Logic;
using Vantrel.Game.Screens.Chests;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The wrapped pack, the screen that follows its opening, and the scene in which that screen's items stand.</summary>
internal static class PackScreens
{
    private const float PackY = 930;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/PackUnlock", BuildWrapped);
        Assets.RegisterTemplate("Views/NewPack", BuildOpened);
        Scenes.Register(LevelAssets.NewPackScene, BuildStage);
    }

    private static void BuildWrapped(Node root)
    {
        var panel = Shining(root, "New pack!");
        var button = panel.Tappable("Pack", 540, 1100, 800, 1100).OnEscape();
        // The figure's place counts from the button's corner, which lies at 140, 550 on the
        // screen. So 400 and PackY - 550 = 380 put it at 540, 930, right over the glow and the
        // rays.
        var pack = new GiftPackFigure(button.Face, 400, PackY - 550, 640);
        var hint = button.Face.Title("Tap to open", 400, 960, 74);
        var waiting = new Timeline("Waiting", 2).Nest(0, pack.Wobbling()).Loop(1.6f, 2, backTo: 0);
        var player = pack.Node.Add(new TimelinePlayer { Timeline = waiting, PlayOnActivation = true });
        var view = root.Add(new PackUnlock { Panel = panel, OpenEffect = panel.Add(new TimelinePlayer { Timeline = pack.Opening() }) });
        // The wobble is stopped before the view hears of the tap, because the opening runs on
        // another player and both would move the same pack.
        button.OnClick(player.Stop).OnClick(() => hint.Hidden()).OnClick(view.OnPackClick);
    }

    private static void BuildOpened(Node root)
    {
        var panel = Shining(root, "New pack unlocked!");
        foreach (var place in PackStages.Places)
            panel.Halo(540 + place.X, 960 - place.Y, 210, 210, Palette.White(0.45f), 36);
        var view = root.Add(new NewPack { Panel = panel, Items = panel.Overlay("Items").Add(new RawImage()) });
        panel.Button("OK", 540, 1570, Tone.Green, 520).OnClick(view.OnOkClick).OnEscape();
    }

    private static Node Shining(Node root, string heading)
    {
        root.AsScreen().Night();
        root.Halo(540, PackY, 620, 620, Tone.Violet.Top.WithAlpha(0.45f), 120);
        root.Rays(540, PackY, 1600, 12);
        var panel = root.Overlay("Panel");
        panel.Ribbon(heading, 540, 300, 760, 150);
        return panel;
    }

    private static void BuildStage(Node root) => new Node("NewPack", root).Add(new NewPackStage
    {
        Stage = root.PackStage(),
        Camera = new Node("Camera", root).Add(new Camera { Layers = LayerMask.Of(Layer.NewPack) }),
    });
}

/*
 * Builds the panel shown after a level, with a title, three progress rows and two buttons. Nothing
 * is placed from the panel's middle: the title hangs from a point on the upper edge, while rows
 * and buttons stand on one at the lower edge. A change of the panel's height therefore keeps both
 * groups at their distance from their edge. The view receives the panel, the bars and the texts.
 */
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Screens.Chests;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The three bars of a cleared level. Without the pack's row the panel shrinks from its top.</summary>
internal static class LevelClearDialog
{
    private const float Width = 920;
    private const float RowStep = 210;

    public static void Register() => Assets.RegisterTemplate("Views/LevelClear", Build);

    private static void Build(Node root)
    {
        root.AsScreen().DarkLayer();
        // The height is 962 plus one row. A panel shorter by RowStep leaves the same space of 208
        // above the chest's row as there was above the pack's.
        var panel = root.Image(new PanelShape(Tone.Violet), 540, 940, Width, 962 + RowStep).Named("Panel").Node;
        var head = Edge(panel, 1);
        var foot = Edge(panel, 0);
        // The pack has the highest index and so the top row, the one whose room goes when the
        // panel shrinks. The others keep their places above the foot.
        var pack = AddRow(foot, 2, "Pack", Tone.Green);
        var level = AddRow(foot, 1, "LevelChest", Tone.Pink);
        var stars = AddRow(foot, 0, "StarChest", Tone.Gold);
        var view = root.Add(new LevelClear
        {
            Panel = panel,
            LevelTitle = head.Title("Level 1 Clear", 0, 68, 74, Tone.Violet).Within(Width - 160),
            PackUnlock = pack.Bar,
            PackProgress = pack.Text,
            LevelChest = level.Bar,
            LevelProgress = level.Text,
            LevelChestIconEffect = level.Icon,
            StarChest = stars.Bar,
            StarProgress = stars.Text,
            StarChestIconEffect = stars.Icon,
        });
        // Home spans -396 to -56 and Next -24 to 396, so the unequal buttons still end evenly on
        // both sides of the middle.
        foot.Button("Home", -226, -190, Tone.Blue, 340).OnClick(view.OnHomeClick);
        foot.Button("Next", 186, -190, Tone.Green, 420).OnClick(view.OnNextClick);
    }

    /// <summary>A point that keeps to the middle of the panel's lower (0) or upper (1) edge.</summary>
    private static Node Edge(Node panel, float height)
    {
        var edge = new Node("Edge", panel).Sized(0, 0);
        edge.Rect().AnchorAt(new Vector2(0.5f, height));
        edge.Rect().AnchoredPosition = Vector2.Zero;
        return edge;
    }

    /// <summary>
    /// Rows count upwards from the foot: index 0 lies at -452, 1 at -662 and 2 at -872. The label
    /// is added after the bar at the same place, so the text lies over it.
    /// </summary>
    private static (ProgressBar Bar, Text Text, Image Icon) AddRow(Node foot, int index, string icon, Tone tone)
    {
        var row = foot.Strip(0, -452 - index * RowStep, 800, 184).Named(icon).Node;
        return (row.Bar(326, 88, 560, 68, tone), row.Label("", 326, 88, 46).AsClock(), row.Icon(icon, 686, 84, 164));
    }
}

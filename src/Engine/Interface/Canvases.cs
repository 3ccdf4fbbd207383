namespace Vantrel.Engine.Interface;

/// <summary>Answers questions about all enabled canvases together: what lies under a point, and where a node is on the screen.</summary>
public static class Canvases
{
    private static readonly HostLocal<List<Canvas>> _enabled = new(Begin);
    private static readonly HostLocal<List<Canvas>> _sorted = new(() => []);

    /// <summary>The whole view in screen points.</summary>
    public static Area View => new(Vector2.Zero, new Vector2(Screen.Width, Screen.Height));

    /// <summary>The topmost element that catches a tap at a screen point.</summary>
    public static Element? Hit(Vector2 point) => Hit(point, blockersOnly: false);

    /// <summary>From a node's own space to screen points.</summary>
    public static Matrix3x2 ToScreen(Node node) =>
        Canvas.Flatten(node, Canvas.Of(node)?.WorldToScreen ?? Cameras.Interface.Lens.WorldToScreen);

    /// <summary>A screen point in a node's own space; its origin while the node is scaled to nothing.</summary>
    public static Vector2 ToLocal(Node node, Vector2 point) =>
        Matrix3x2.Invert(ToScreen(node), out var toLocal) ? Vector2.Transform(point, toLocal) : Vector2.Zero;

    /// <summary>The screen points that a rectangle covers.</summary>
    public static Area OnScreen(this Rect rect) => rect.Local.Bounds(ToScreen(rect.Node));

    internal static void Add(Canvas canvas) => _enabled.Value.Add(canvas);

    internal static void Remove(Canvas canvas) => _enabled.Value.Remove(canvas);

    internal static Element? Hit(Vector2 point, bool blockersOnly) => Topmost(
        (point, blockersOnly),
        static (placed, asked) => (!asked.blockersOnly || placed.Element is Blocker) && placed.Contains(asked.point));

    /// <summary>The button that Escape clicks: the topmost marked one, unless an element that fills the view lies over it.</summary>
    internal static Button? EscapeButton() =>
        Topmost(View.Grown(-1), AnswersOrBlocksEscape) is Button { AnswersEscape: true } button ? button : null;

    private static bool AnswersOrBlocksEscape(Placement placed, Area view) =>
        placed.Element is Button { AnswersEscape: true } || (placed.Contains(view.Min) && placed.Contains(view.Max));

    private static Element? Topmost<T>(T question, Func<Placement, T, bool> answers)
    {
        foreach (var canvas in FrontToBack())
        {
            var placements = canvas.Place();
            for (var i = placements.Count - 1; i >= 0; i--)
            {
                if (placements[i].TakesTaps && answers(placements[i], question))
                    return placements[i].Element;
            }
        }
        return null;
    }

    private static List<Canvas> FrontToBack()
    {
        var sorted = _sorted.Value;
        sorted.Clear();
        foreach (var canvas in _enabled.Value)
        {
            var place = 0;
            while (place < sorted.Count && LiesOver(sorted[place], canvas))
                place++;
            sorted.Insert(place, canvas);
        }
        return sorted;
    }

    private static bool LiesOver(Canvas canvas, Canvas other) =>
        canvas.Pass != other.Pass ? canvas.Pass > other.Pass : canvas.Order > other.Order;

    private static List<Canvas> Begin()
    {
        List<Canvas> canvases = [];
        FrameLoop.Add(FrameStep.Layout, () => canvases.ForEach(static canvas => canvas.FaceCamera()));
        return canvases;
    }
}

namespace Vantrel.Content.Kit;

/// <summary>A dark layer, and on it a framed cream sheet with a title.</summary>
public sealed class Dialog
{
    internal Dialog(Node root, string title, float top, float height, float width, Tone tone)
    {
        var middle = CanvasMetrics.ReferenceSize.X / 2;
        Top = top;
        Bottom = top + height;
        Right = middle + width / 2;
        Dark = root.AsScreen().DarkLayer();
        Panel = root.Overlay("Panel");
        Frame = Panel.Image(new PanelShape(tone), middle, top + height / 2, width, height).Named("Frame");
        Frame.Node.Add<Blocker>();
        Title = Panel.Title(title, middle, top + PanelShape.TitleHead / 2 + 2, 74, tone).Within(width - 260);
    }

    public Image Dark { get; }

    /// <summary>
    /// The node that bounces in, and on which the dialog's content is built.
    /// It is as large as the screen, so positions on it are those of the screen.
    /// </summary>
    public Node Panel { get; }

    public Image Frame { get; }

    public Text Title { get; }

    public float Top { get; }

    public float Bottom { get; }

    public float Right { get; }

    public float SheetTop => Top + PanelShape.TitleHead;

    public float SheetBottom => Bottom - PanelShape.LowerEdge - PanelShape.Border;

    /// <summary>Adds the red X at the upper right corner.</summary>
    public KitButton CloseButton(Action onClick) => Panel.CloseButton(Right - 40, Top + 46).OnClick(onClick);
}

public static class Dialogs
{
    /// <summary>Makes a template's root a dialog. Unless its top is given, it stands a little above the middle of the screen.</summary>
    public static Dialog Dialog(this Node root, string title, float height, float? top = null, float width = 920, Tone? tone = null) =>
        new(root, title, top ?? 940 - height / 2, height, width, tone ?? Tone.Violet);
}

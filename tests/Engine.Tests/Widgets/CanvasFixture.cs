namespace Vantrel.Engine.Tests.Widgets;

/// <summary>A host of 540 x 960 pixels with one canvas, so a design unit is half a pixel.</summary>
public abstract class CanvasFixture : IDisposable
{
    protected CanvasFixture() => Root = new Node("Canvas").Add<Canvas>().Node;

    protected Host Host { get; } = Host.Headless();

    protected Node Root { get; }

    protected static InputQueue Hand => InputQueue.Current;

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static Node Box(Node parent, float x = 0, float y = 0, float width = 200, float height = 200)
    {
        var rect = new Node("Box", parent).Rect();
        rect.Size = new Vector2(width, height);
        rect.AnchoredPosition = new Vector2(x, y);
        return rect.Node;
    }

    protected static Node WholeView(Node parent) => Box(parent, 0, 0, 1080, 1920);

    /// <summary>The screen point of a place on the canvas, counted from its middle.</summary>
    protected static Vector2 At(float x, float y) => Screen.Size / 2 + new Vector2(x, y) * CanvasMetrics.Current.PixelsPerUnit;

    protected void Tap(float x = 0, float y = 0)
    {
        Hand.Tap(At(x, y));
        Host.Step();
    }
}

namespace Vantrel.Game.Ads;

/// <summary>Makes the home screen's bottom bar high enough for a banner, and gives the pages the rest.</summary>
public sealed class BannerAdapter : Component
{
    /// <summary>Its y is the height that the bar needs besides the banner's room.</summary>
    public Vector2 ViewSize { get; set; } = new(1080, 0);

    public Rect? Pager { get; set; }
    public Rect? Market { get; set; }

    /// <summary>The canvas's width, by which one page lies beside the next.</summary>
    public float OffsetWidth { get; private set; }

    protected override void OnCreate() => Adapt();

    /// <summary>The bar is expected to have its anchors on the lower edge and its pivot in its middle.</summary>
    public void Adapt()
    {
        var metrics = CanvasMetrics.Current;
        var barHeight = metrics.BannerHeight + ViewSize.Y;
        OffsetWidth = metrics.CanvasSize.X;
        Node.Rect().SetHeight(barHeight);
        Node.Rect().AnchoredPosition = new Vector2(0, barHeight / 2);
        Pager?.SetHeight(metrics.CanvasSize.Y - barHeight);
        Market?.AnchoredPosition = new Vector2(-OffsetWidth, 0);
    }
}

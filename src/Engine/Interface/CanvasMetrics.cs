namespace Vantrel.Engine.Interface;

/// <summary>The sums that turn pixels of the view into design units.</summary>
public sealed class CanvasMetrics
{
    public const float WorldUnitsPerUnit = 0.0084f;

    private const float BannerHeightAtBaseDensity = 60;
    private const float BaseDensity = 160;

    private static readonly HostLocal<CanvasMetrics> _current = new(() => new CanvasMetrics());

    private CanvasMetrics() => Screen.SizeChanged.AddListener(Changed.Invoke);

    public static CanvasMetrics Current => _current.Value;

    public static Vector2 ReferenceSize => new(1080, 1920);

    public GameEvent Changed { get; } = new();

    /// <summary>1 where the height decides the scale, 0 where the width does.</summary>
    public float Match => Screen.Width * ReferenceSize.Y > Screen.Height * ReferenceSize.X ? 1 : 0;

    public float PixelsPerUnit => Match == 1 ? Screen.Height / ReferenceSize.Y : Screen.Width / ReferenceSize.X;

    public Vector2 CanvasSize => Match == 1
        ? ReferenceSize with { X = ReferenceSize.Y * Screen.Width / Screen.Height }
        : ReferenceSize with { Y = ReferenceSize.X * Screen.Height / Screen.Width };

    /// <summary>The room kept free for a banner.</summary>
    public int BannerPixels => (int)(Screen.Dpi / BaseDensity * BannerHeightAtBaseDensity + 0.5f);

    /// <summary>The same room in design units.</summary>
    public float BannerHeight => BannerPixels / PixelsPerUnit;
}

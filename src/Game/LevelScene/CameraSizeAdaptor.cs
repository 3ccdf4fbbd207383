namespace Vantrel.Game.LevelScene;

/// <summary>Lets a camera see the design's whole width on a view that is narrower than the design.</summary>
public sealed class CameraSizeAdaptor : Component
{
    public Vector2 Size { get; set; } = CanvasMetrics.ReferenceSize;

    /// <summary>By default the camera on its own node.</summary>
    public Camera? Target { get => field ?? Node.Get<Camera>(); set; }

    public float InitOrthographicSize { get; set; } = Camera.DefaultSize;

    protected override void OnStart() => CalculationSize();

    public void CalculationSize() =>
        Target?.OrthographicSize = InitOrthographicSize * Math.Max(1, Size.X * Screen.Height / (Size.Y * Screen.Width));
}

namespace Vantrel.Game.LevelScene;

/// <summary>Lets the camera on its node see the design's whole width on a view that is narrower than the design.</summary>
public sealed class CameraSizeAdaptor : Component
{
    public Vector2 Size { get; set; } = CanvasMetrics.ReferenceSize;
    public float InitOrthographicSize { get; set; } = Camera.DefaultSize;

    protected override void OnStart() => CalculationSize();

    public void CalculationSize() =>
        Node.Get<Camera>()?.OrthographicSize = InitOrthographicSize * Math.Max(1, Size.X * Screen.Height / (Size.Y * Screen.Width));
}

namespace Vantrel.Game.Core.Anchors;

/// <summary>Has the canvas on its node drawn by whichever camera an anchor holds.</summary>
public sealed class CanvasCameraReceiver : Component
{
    private readonly SerialSlot _subscription = new();

    public required CameraAnchor CameraAnchor { get; set; }

    protected override void OnEnable()
    {
        var canvas = Node.Require<Canvas>();
        _subscription.Current = CameraAnchor.Subscribe(camera => canvas.Camera = camera);
    }

    protected override void OnDisable() => _subscription.Clear();
}

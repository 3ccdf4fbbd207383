namespace Vantrel.Content.Views.Events;

/// <summary>Lets an owl hover, and beat its wing for as long as its parent carries it along the lane.</summary>
internal sealed class OwlFlight(Node wing, float phase) : Component
{
    private const float BeatsPerSecond = 8;
    private const float BeatDegrees = 38;
    private const float HoverSeconds = 1.8f;
    private const float HoverHeight = 3;
    private const float HoverDegrees = 7;

    private float _lastX;

    private float X => Node.Parent!.LocalPosition.X;

    protected override void OnStart() => _lastX = X;

    protected override void OnAfterUpdate()
    {
        var hover = (float)Math.Sin(Clock.RealTime * Math.Tau / HoverSeconds + phase);
        var beat = (float)Math.Sin(Clock.RealTime * Math.Tau * BeatsPerSecond);
        wing.LocalAngles = new Vector3(0, 0, X != _lastX ? BeatDegrees * beat : HoverDegrees * hover);
        Node.Rect().Offset = new Vector2(0, HoverHeight * hover);
        _lastX = X;
    }
}

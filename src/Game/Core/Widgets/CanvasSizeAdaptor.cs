namespace Vantrel.Game.Core.Widgets;

/// <summary>Follows whether the view's width or its height decides the scale of the canvas.</summary>
public sealed class CanvasSizeAdaptor : Component
{
    private readonly SerialSlot _subscription = new();

    /// <summary>1 for the height, on views wider than the design; otherwise 0.</summary>
    public float Match => CanvasMetrics.Current.Match;

    protected override void OnEnable() =>
        _subscription.Current = CanvasMetrics.Current.Changed.AddListener(() => Log.Info($"CanvasSize Adapt : {Match}"));

    protected override void OnDisable() => _subscription.Clear();
}

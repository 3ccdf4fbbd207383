namespace Vantrel.Game.Core.Widgets;

/// <summary>Tells whether the view's width or its height decides the scale of the canvas, and logs it when the canvas changes.</summary>
public sealed class CanvasSizeAdaptor : Component
{
    private readonly SerialSlot _subscription = new();

    /// <summary>1 when the height decides, as it does on views wider than the design; 0 when the width does.</summary>
    public float Match => CanvasMetrics.Current.Match;

    protected override void OnEnable() =>
        _subscription.Current = CanvasMetrics.Current.Changed.AddListener(() => Log.Info($"CanvasSize Adapt : {Match}"));

    protected override void OnDisable() => _subscription.Clear();
}

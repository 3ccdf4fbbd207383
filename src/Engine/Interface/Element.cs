namespace Vantrel.Engine.Interface;

/// <summary>Anything on a canvas that is seen or can be hit. Later siblings lie on top.</summary>
public abstract class Element : Component
{
    public Rect Rect { get; private set; } = null!;

    /// <summary>Whether a tap inside the rectangle ends here. Plain pictures and texts let taps through.</summary>
    public bool CatchesTaps { get; set; }

    protected override void OnAttach() => Rect = Node.Rect();
}

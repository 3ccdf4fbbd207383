using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Interface;

/// <summary>
/// The root of an interface tree. It fills the view and lies in front of its camera, so its elements have places in
/// the world like any other node. A canvas inside another one only gives its subtree an order of its own.
/// </summary>
public sealed class Canvas : Component, IPainter
{
    public const float Distance = 5;

    private readonly List<Placement> _placements = [];

    /// <summary>The camera of the root canvas; the default interface camera while none is set.</summary>
    public Camera? Camera
    {
        get => Root != this ? Root.Camera : field.Alive() ? field : Cameras.Interface;
        set
        {
            field = value;
            if (Node.Alive())
                FaceCamera();
        }
    }

    /// <summary>The pass after which it is drawn.</summary>
    public DrawPass Pass { get; set; } = DrawPass.Interface;

    /// <summary>Within a pass, higher orders lie on top and get taps first.</summary>
    public int Order { get; set; }

    public bool CatchesTaps { get; set; } = true;

    public CanvasMetrics Metrics => CanvasMetrics.Current;

    public Canvas Root => Of(Node?.Parent)?.Root ?? this;

    /// <summary>
    /// From the world to screen points. It goes through the root canvas and not through the camera,
    /// so it stays right if the camera moves in mid-frame, before the canvas has followed.
    /// </summary>
    internal Matrix4x4 WorldToScreen
    {
        get
        {
            Matrix4x4.Invert(Root.Node.WorldMatrix, out var toCanvas);
            var toViewCenter = Matrix4x4.CreateTranslation(new Vector3(Canvases.View.Center, 0));
            return toCanvas * Matrix4x4.CreateScale(Metrics.PixelsPerUnit) * toViewCenter;
        }
    }

    /// <summary>The nearest canvas on or above a node.</summary>
    public static Canvas? Of(Node? node) => node is null ? null : node.Get<Canvas>() ?? Of(node.Parent);

    protected override void OnAttach() => FaceCamera();

    protected override void OnCreate() => FaceCamera();

    protected override void OnEnable()
    {
        Canvases.Add(this);
        Painters.Add(this);
    }

    internal void FaceCamera()
    {
        if (Root != this)
            return;

        var lens = Camera!.Lens;
        var position = lens.Position + Vector3.Transform(Distance * Vector3.UnitZ, lens.Rotation);
        var scale = new Vector3(2 * lens.Size / Metrics.CanvasSize.Y);
        Node.Rect().Size = Metrics.CanvasSize;
        if (Node.Position == position && Node.Rotation == lens.Rotation && Node.LocalScale == scale)
            return;
        Node.Position = position;
        Node.Rotation = lens.Rotation;
        Node.LocalScale = scale;
    }

    /// <summary>Its elements from back to front. The list holds until the next call.</summary>
    internal List<Placement> Place()
    {
        _placements.Clear();
        new CanvasWalk(this, _placements).Run();
        return _placements;
    }

    /// <summary>From a node's own space to screen points, without depth. So a node whose z is scaled to 0 can still be inverted.</summary>
    internal static Matrix3x2 Flatten(Node node, in Matrix4x4 worldToScreen)
    {
        var full = node.WorldMatrix * worldToScreen;
        return new Matrix3x2(full.M11, full.M12, full.M21, full.M22, full.M41, full.M42);
    }

    void IPainter.Paint(Brush brush)
    {
        foreach (var placed in Place())
        {
            if (placed.Element is not Graphic graphic || placed.Alpha * graphic.Alpha <= 0 || placed.Clip.IsEmpty)
                continue;
            brush.Clip = placed.Clip;
            graphic.Paint(brush, new Appearance(placed.ToScreen, graphic.Color with { A = placed.Alpha * graphic.Alpha }));
        }
        RasterCache.Current.PaintPending();
    }

    protected override void OnDisable()
    {
        Canvases.Remove(this);
        Painters.Remove(this);
        _placements.Clear();
    }
}

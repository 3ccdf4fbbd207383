namespace Vantrel.Engine.Drawing;

/// <summary>
/// An orthographic camera that looks along its node's +z. It draws when it is the main camera, stands among the main
/// camera's overlays, or has a target; any other one only converts points, as the interface camera does.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>The size at which one design unit of the interface is 0.0084 world units.</summary>
    public const float DefaultSize = 8.064f;

    private readonly List<Camera> _overlays = [];

    /// <summary>Makes this the base camera of its scene, the one that <see cref="Cameras.Main"/> finds.</summary>
    public bool IsMain { get; set; }

    /// <summary>Half the height of what is seen, in world units.</summary>
    public float OrthographicSize { get; set; } = DefaultSize;

    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 100;
    public LayerMask Layers { get; set; } = LayerMask.All;

    /// <summary>While set, the camera draws into this texture and not onto the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>The cameras drawn over this one, back to front.</summary>
    public IReadOnlyList<Camera> Overlays => _overlays;

    public Lens Lens => new(Node.Position, Node.Rotation, OrthographicSize, Target?.Size ?? Screen.Size, Near, Far);

    protected override void OnEnable() => Scenery.Current.Cameras.Add(this);

    public Vector3 ToScreen(Vector3 world) => Lens.ToScreen(world);

    public Vector3 ToWorld(Vector3 screen) => Lens.ToWorld(screen);

    public Vector3 ToWorld(float x, float y, float depth) => Lens.ToWorld(new(x, y, depth));

    public Vector3 ToViewport(Vector3 world) => ToScreen(world) / new Vector3(Lens.Pixels, 1);

    public Vector3 FromViewport(Vector3 viewport) => ToWorld(viewport * new Vector3(Lens.Pixels, 1));

    /// <summary>The ray through a screen point, from the near plane on.</summary>
    public Ray Ray(float x, float y) => new(ToWorld(x, y, Near), Vector3.Transform(Vector3.UnitZ, Node.Rotation));

    public Ray Ray(Vector2 screen) => Ray(screen.X, screen.Y);

    public void AddOverlay(Camera overlay)
    {
        RemoveOverlay(overlay);
        _overlays.Add(overlay);
    }

    /// <summary>Puts an overlay directly after another one, or first when that one is null or not in the list.</summary>
    public void InsertOverlay(Camera overlay, Camera? after = null)
    {
        RemoveOverlay(overlay);
        _overlays.Insert(after is null ? 0 : _overlays.IndexOf(after) + 1, overlay);
    }

    public void RemoveOverlay(Camera overlay) => _overlays.RemoveAll(listed => listed == overlay || !listed.Alive());

    protected override void OnDisable() => Scenery.Current.Cameras.Remove(this);
}

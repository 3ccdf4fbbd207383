namespace Vantrel.Engine.Drawing;

/// <summary>Finds cameras and carries points from one camera's world into another's.</summary>
public static class Cameras
{
    private static readonly HostLocal<Camera> _interface = new(CreateInterfaceCamera);

    /// <summary>The enabled base camera, or null in a scene without one.</summary>
    public static Camera? Main => Scenery.Current.Cameras.Find(static camera => camera.IsMain);

    /// <summary>The camera of canvases that name none: at the origin, unrotated, kept across scenes.</summary>
    public static Camera Interface => _interface.Value;

    private static Camera CreateInterfaceCamera()
    {
        var node = new Node("Default Interface Camera");
        node.KeepAcrossScenes();
        return node.Add(new Camera());
    }

    /// <summary>The point, at a depth in front of <paramref name="to"/>, that covers the given one on the screen.</summary>
    public static Vector3 Convert(Vector3 world, Camera from, Camera to, float depth) =>
        to.FromViewport(from.ToViewport(world) with { Z = depth });

    /// <summary>The same, keeping the depth that the point has in front of <paramref name="from"/>.</summary>
    public static Vector3 Convert(Vector3 world, Camera from, Camera to) => to.FromViewport(from.ToViewport(world));
}

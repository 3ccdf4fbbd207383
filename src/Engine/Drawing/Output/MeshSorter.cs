/*
 * Turns the scenery's renderers into mesh draws, grouped in layers that are pooled from frame to
 * frame. Whole gathers what a camera sees in one layer, while Split shares it among five; both
 * pass each renderer through IsSeen and then Add. BeginFrame makes the pool free again, so layers
 * handed out earlier must no longer be in use when it is called.
 */
namespace Vantrel.Engine.Drawing.Output;

/// <summary>The layers among which the main camera's meshes are shared out.</summary>
internal readonly record struct MainLayers(MeshLayer Pile, MeshLayer Outlined, MeshLayer OnTop, MeshLayer Collected, MeshLayer HighLight);

/// <summary>Decides which renderers a camera sees and in which layer each is drawn.</summary>
internal sealed class MeshSorter(Scenery scenery)
{
    private readonly List<MeshLayer> _layers = [];
    /// <summary>
    /// Layers before this index are taken in this frame; the rest wait to be reused.
    /// </summary>
    private int _used;

    public void BeginFrame() => _used = 0;

    /// <summary>All that a camera sees, in one layer.</summary>
    public MeshLayer Whole(Camera camera)
    {
        var layer = Rent(MeshLayerKind.Loose, camera);
        foreach (var renderer in scenery.Renderers)
        {
            if (IsSeen(renderer, camera, layer.Lens, out var world))
                Add(renderer, world, layer, layer);
        }
        return layer;
    }

    public MainLayers Split(Camera camera)
    {
        var layers = new MainLayers(
            Rent(MeshLayerKind.Pile, camera),
            Rent(MeshLayerKind.Outlined, camera),
            Rent(MeshLayerKind.Loose, camera),
            Rent(MeshLayerKind.Loose, camera),
            Rent(MeshLayerKind.Loose, camera));
        foreach (var renderer in scenery.Renderers)
        {
            // All five layers were reset from the same camera, so the lens of one serves for all.
            if (IsSeen(renderer, camera, layers.Pile.Lens, out var world))
                Share(renderer, world, layers);
        }
        return layers;
    }

    private void Share(MeshRenderer renderer, in Matrix4x4 world, in MainLayers layers)
    {
        // The highlight layer wins over collecting, and such an item stays out of the pile
        // altogether.
        if (renderer.Node.Layer == Layer.HighLight)
            Add(renderer, world, layers.HighLight, layers.HighLight);
        else
        {
            var isCollected = IsCollected(renderer);

            // An outlined item stays in the pile as well, where it goes on casting its shadow, and so may a collected one.
            if (!isCollected || renderer.ShadesPileWhenCollected)
                Add(renderer, world, layers.Pile, layers.OnTop);
            // Tested before the outline, so a collected item on the outline layer gets no outline.
            if (isCollected)
                Add(renderer, world, layers.Collected, layers.Collected);
            else if (renderer.Node.Layer == Layer.Outline)
                Add(renderer, world, layers.Outlined, layers.Outlined);
        }
    }

    private bool IsCollected(MeshRenderer renderer)
    {
        foreach (var pass in scenery.MaskPasses)
        {
            if (pass is CollectedObjects && pass.Chooses(renderer))
                return true;
        }
        return false;
    }

    private static bool IsSeen(MeshRenderer renderer, Camera camera, in Lens lens, out Matrix4x4 world)
    {
        world = default;
        if (renderer.Mesh is not { Triangles.Length: > 0 } mesh || !camera.Layers.Contains(renderer.Node.Layer))
            return false;
        // The drawn pose can differ from the node's own, so the view test has to use the matrix
        // that the draw will get.
        world = MeshRenderer.DrawnMatrix(renderer.Node);
        return lens.Sees(mesh.Bounds.Transformed(world));
    }

    private void Add(MeshRenderer renderer, in Matrix4x4 world, MeshLayer layer, MeshLayer withoutDepthTest)
    {
        // IsSeen has already turned away renderers without a mesh.
        var mesh = renderer.Mesh!;
        foreach (var material in renderer.Materials)
            (material.DepthTest ? layer : withoutDepthTest).Draws.Add(new(renderer, mesh, material.On(mesh), world));
        // Each matching pass adds a draw after the renderer's own: two materials and one pass give
        // three. It goes to the main layer whatever the depth test of its material.
        foreach (var pass in scenery.MaskPasses)
        {
            if (pass is MaterialPass { Material: { } extra } && pass.Chooses(renderer))
                layer.Draws.Add(new(renderer, mesh, extra.On(mesh), world));
        }
    }

    private MeshLayer Rent(MeshLayerKind kind, Camera camera)
    {
        // The pool grows only when every layer is taken: one render texture and a main camera on
        // the screen need 1 + 5 = 6, which later frames reuse.
        if (_used == _layers.Count)
            _layers.Add(new());
        var layer = _layers[_used++];
        layer.Reset(kind, camera);
        return layer;
    }
}

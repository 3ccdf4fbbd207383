/*
 * Composes frames from meshes and painters and checks what is drawn and in which order. Steps
 * turns the composed scenery into names: a layer step gives the node names of its draws, a batch
 * step the painter whose texture it uses. For that, AddPainter gives each painter a texture of its
 * own and records it in _names. One further test fills a DrawList directly to see when shapes
 * share a batch.
 */
namespace Vantrel.Engine.Tests.Pictures;

public sealed class FrameOrderTests : IDisposable
{
    private static readonly Mesh _triangle = new(
        "Triangle",
        [.. new[] { Vector3.Zero, Vector3.UnitY, Vector3.UnitX }.Select(at => new Vertex(at, -Vector3.UnitZ, Vector4.One))],
        [0, 1, 2]);

    private readonly Host _host = Host.Headless();
    /// <summary>
    /// Leaves out TopEffect, so meshes on that layer show only through an overlay camera.
    /// </summary>
    private readonly Camera _main = new Node("Main").Add(new Camera { IsMain = true, Layers = LayerMask.AllBut(Layer.TopEffect) });
    private readonly Dictionary<Texture, string> _names = [];

    [Fact]
    public void Everything_is_drawn_in_its_pass()
    {
        _main.Node.Add(new CollectedObjects { RenderingLayerMask = 2 });
        _main.Node.Add(new MaterialPass { RenderingLayerMask = 3, Material = Material.Rim(Color.White) });
        _main.AddOverlay(new Node("Overlay").Add(new Camera { Layers = LayerMask.Of(Layer.TopEffect) }));
        // Painters and meshes are added largely in reverse of the expected order, so the order of
        // creation alone could not produce it. "dialog" comes before "hud" here but has the higher
        // order.
        AddPainter("dialog", DrawPass.Interface, order: 2);
        AddPainter("hud", DrawPass.Interface, order: 1);
        AddPainter("mask", DrawPass.HighLight);
        AddPainter("bar", DrawPass.Scene);
        AddPainter("sky", DrawPass.Background);
        AddMesh("hat", Layer.TopEffect);
        AddMesh("lifted", Layer.HighLight).RenderMask |= 4;
        // It shares its layer with "held", but the extra mask bit takes it out of the first mesh
        // step and into a later one of its own.
        AddMesh("collected", Layer.Outline).RenderMask |= 2;
        AddMesh("bolt").Material.DepthTest = false;
        AddMesh("held", Layer.Outline);
        AddMesh("lying");

        // "held" appears once with the ordinary meshes and once more alone, and "lifted" is drawn
        // twice within one step. "bolt", which has no depth test, follows the painter of the scene
        // pass.
        Assert.Equal(["sky", "held lying", "held", "bar", "bolt", "collected", "lifted lifted", "mask", "hat", "hud", "dialog"], Steps());
    }

    [Fact]
    public void What_is_off_or_out_of_view_is_not_drawn()
    {
        var overlay = new Node("Overlay").Add(new Camera { Layers = LayerMask.Of(Layer.TopEffect) });
        _main.AddOverlay(overlay);
        // With the overlay's node off, no active camera covers TopEffect, so "hat" is left out.
        overlay.Node.SetActive(false);
        AddMesh("hat", Layer.TopEffect);
        AddMesh("hidden").Node.SetActive(false);
        AddMesh("destroyed").Node.Destroy();
        AddMesh("aside").Node.Position = new(100, 0, 5);
        AddMesh("behind").Node.Position = new(0, 0, -5);
        // The triangle reaches one unit to the right of its node, from -5.4 to -4.4. What counts
        // is whether the mesh touches the view, not where the node stands.
        AddMesh("at the edge").Node.Position = new(-5.4f, 0, 5);

        Assert.Equal(["at the edge"], Steps());
    }

    [Fact]
    public void Shapes_share_a_batch_until_texture_or_clip_changes()
    {
        var list = new DrawList();
        var brush = new Brush(list) { Clip = new(0, 0, 100, 100) };
        var square = new Area(10, 10, 20, 20);
        brush.Rectangle(new(null), square, Area.Unit, Color.White);
        // A different Shine does not split the batch; with six vertices a rectangle, both make up
        // the first step of 12.
        brush.Rectangle(new(null, Shine: 1), square, Area.Unit, Color.White);
        // A fully clear shape and one that lies outside the clip add no vertices, so their new
        // textures start no step either.
        brush.Rectangle(new(new Texture(1, 1)), square, Area.Unit, Color.Clear);
        brush.Rectangle(new(new Texture(1, 1)), square.Moved(new(200)), Area.Unit, Color.White);
        // The new clip forces a second step from vertex 12, although the texture is the same as in
        // the first. It cuts the square only partly, so all six vertices remain.
        brush.Clip = new(0, 0, 15, 15);
        brush.Rectangle(new(null), square, Area.Unit, Color.White);

        Assert.Equal([(0, 12), (12, 6)], list.Steps.ToArray().Select(step => (step.Batch.FirstVertex, step.Batch.VertexCount)));
    }

    private MeshRenderer AddMesh(string name, Layer layer = Layer.Default) =>
        new Node(name) { Position = new(0, 0, 5), Layer = layer }.Add(new MeshRenderer { Mesh = _triangle });

    private void AddPainter(string name, DrawPass pass, int order = 0)
    {
        var painter = new Painter(pass, order, new(1, 1));
        _names[painter.Texture] = name;
        Painters.Add(painter);
    }

    private IEnumerable<string> Steps() => Scenery.Current.Compose().Steps.ToArray().Select(step =>
        step.Layer is { } layer ? string.Join(' ', layer.Draws.Select(draw => draw.Renderer.Node.Name)) : _names[step.Batch.Texture]);

    public void Dispose() => _host.Dispose();

    private sealed record Painter(DrawPass Pass, int Order, Texture Texture) : IPainter
    {
        /// <summary>
        /// Filling the clip itself keeps the rectangle from being dropped as out of view, so the
        /// painter leaves a step that can be named.
        /// </summary>
        public void Paint(Brush brush) => brush.Rectangle(new(Texture), brush.Clip, Area.Unit, Color.White);
    }
}

/*
 * Drops items on a test board for two addresses. The pile is left to fall until its picture is
 * taken. The other address lets the items fall within Open, then takes some away, outlines one,
 * highlights three over a dimmed board, and shows a copy of another through a camera that renders
 * to a texture.
 */
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>The test board, with "--count N" items: alone, or with every pass of the renderer in use at once.</summary>
internal sealed class BoardPreview : Preview
{
    private const string Pile = "Samples/Pile";
    private const string Passes = "Samples/Passes";
    /// <summary>
    /// Ties the rim pass to its items: the pass on the camera and the mask bit on the renderers
    /// must use the same number.
    /// </summary>
    private const int RimMark = 3;
    private const int Kinds = 30;

    protected override IEnumerable<string> Addresses => [Pile, Passes];

    public override void Open(Studio studio)
    {
        studio.Host.Start();
        studio.AddGround();
        var board = new TestBoard([.. Assets.Addresses.Where(address => address.StartsWith("Items/")).Shuffled().Take(Kinds)]);
        board.Drop(studio.Options.Whole("count", TestBoard.FullCount));
        // Counted from the return of Open: the pile needs its 4 s of falling here, while the other
        // picture has had them in the step below.
        studio.Seconds = studio.Address == Pile ? 4 : 1;
        if (studio.Address == Pile)
            return;
        studio.Host.Step(4);
        for (var i = 0; i < 4; i++)
            board.Take(board.PickVisible());
        board.PickVisible().Layer = Layer.Outline;
        Highlight(studio, board);
        ShowInTexture(studio, board.PickVisible());
    }

    private static void Highlight(Studio studio, TestBoard board)
    {
        board.Camera.Node.Add(new MaterialPass { RenderingLayerMask = RimMark, Material = Material.Rim(Color.Hex(0x7CFFB2)) });
        var dimming = new Node("Dimming", studio.AddCanvas(DrawPass.Collected));
        dimming.Rect().Stretch();
        dimming.Add(new Image { Color = Color.Hex(0x1D1150, 0.3f) });
        // The sequence is lazy, so an item is picked after the one before it has changed layer.
        foreach (var item in Enumerable.Range(0, 3).Select(_ => board.PickVisible()))
        {
            item.Layer = Layer.HighLight;
            item.Require<MeshRenderer>().RenderMask |= MaskPass.Bit(RimMark);
        }
    }

    private static void ShowInTexture(Studio studio, Node item)
    {
        // Stands 100 units off to the side, where its camera, with a half height of 0.8, sees
        // little but the model.
        var model = new Node("Model") { Position = new(100, 0, 0), Layer = Layer.NewPack };
        model.Add(new MeshRenderer { Mesh = item.Require<MeshRenderer>().Mesh });
        var camera = new Node("Texture Camera").Add(new Camera { OrthographicSize = 0.8f, Target = new(160, 160) });
        Studio.Aim(camera, new(15, 0, 0), model.Position);
        var shown = new Node("Texture", studio.AddCanvas());
        (shown.Rect().Size, shown.Rect().AnchoredPosition) = (new(320), new(0, 800));
        shown.Add(new RawImage { Texture = camera.Target });
    }
}

namespace Vantrel.Game.Screens.PackItems;

/// <summary>Tells the channel in every frame where the item images are, and shows the picture that is made of their models.</summary>
public sealed class PackItemMonitor : Component
{
    private ItemActiveCalculator _actives = null!;
    private ItemTransformCalculator _transforms = null!;
    private RenderTextureBuilder? _textureBuilder;

    public required Image[] PackItems { get; init; }

    public required PackItemChannel Channel { get; init; }

    /// <summary>When it is not set, the canvas that the node lies on is used.</summary>
    public Canvas? Canvas { get; init; }

    public required RawImage RenderImage { get; init; }

    protected override void OnCreate()
    {
        var root = (Canvas ?? Canvas.Of(Node))?.Root ?? throw new InvalidOperationException($"\"{Node.Path}\" must lie on a canvas.");
        _actives = new(PackItems);
        _transforms = new(PackItems, root);

        var size = root.Node.Rect().Size;
        _textureBuilder = new((int)size.X, (int)size.Y);
        RenderImage.Texture = Channel.RenderTexture.Value = _textureBuilder.Create();
    }

    protected override void OnAfterUpdate()
    {
        _transforms.Calculate();
        Channel.RaiseTransformsUpdate(_transforms.TransformsResult);
        _actives.Calculate();
        Channel.RaiseActivesUpdate(_actives.Result);
    }

    protected override void OnDestroy()
    {
        _textureBuilder?.Dispose();
        Channel.Dispose();
    }
}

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

/// <summary>Finds which item images would be seen.</summary>
public sealed class ItemActiveCalculator(Image[] items)
{
    private const float FaintestAlpha = 0.1f;

    public bool[] Result { get; } = new bool[items.Length];

    public void Calculate()
    {
        for (var index = 0; index < items.Length; index++)
            Result[index] = items[index].Node.ActiveInHierarchy && items[index].Alpha > FaintestAlpha;
    }
}

/// <summary>Measures where in the view each item image is, and how large.</summary>
public sealed class ItemTransformCalculator(Image[] items, Canvas rootCanvas)
{
    private readonly Camera _worldCamera =
        rootCanvas.Camera ?? throw new ArgumentNullException("worldCamera", "rootCanvas.worldCamera is null");

    public PackItemTransform[] TransformsResult { get; } = new PackItemTransform[items.Length];

    public void Calculate()
    {
        for (var index = 0; index < items.Length; index++)
        {
            var node = items[index].Node;
            TransformsResult[index] = new(_worldCamera.ToViewport(node.Position), node.LocalScale with { Z = node.LocalScale.X });
        }
    }
}

/// <summary>Holds one render texture at a time.</summary>
public sealed class RenderTextureBuilder(int width, int height) : IDisposable
{
    public int Width => width;

    public int Height => height;

    public RenderTexture? Temporary { get; private set; }

    public RenderTexture Create() => Temporary = new(width, height);

    /// <summary>The graphics device forgets a texture by itself once nothing draws it.</summary>
    public void ReleaseTemporary() => Temporary = null;

    public void Dispose() => ReleaseTemporary();
}

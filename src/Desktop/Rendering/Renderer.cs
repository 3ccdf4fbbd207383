using Vantrel.Desktop.Rendering.Flat;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// Draws frames with OpenGL. Meshes go into larger pictures of their own, which are laid between the flat shapes.
/// All pictures are drawn before the frame is begun, because a software driver stalls at every change of target.
/// </summary>
internal sealed class Renderer : IDisposable
{
    private const int FramesTexturesAreKept = 300;

    /// <summary>The outline's width and the swing of its pulse, as shares of the view's width.</summary>
    private const float OutlineWidth = 7f / 1080;
    private const float OutlineSwing = 1.5f / 1080;
    private const double OutlinePulseSeconds = 0.9;

    private readonly DeviceCopies<Texture, GpuTexture> _textures;
    private readonly PatchPainter _patches = new();
    private readonly FlatPainter _flat;
    private readonly MeshPainter _meshes = new();
    private readonly MeshPicture _pile;
    private readonly MeshPicture _outlined;
    private readonly List<MeshPicture> _loose;
    private readonly List<PlacedMesh> _placed = [];
    private readonly GpuStopwatch _toysTime = new();
    private readonly QualityKeeper _quality = new();
    private int _looseUsed;

    /// <param name="mayHurry">Whether the pile may be drawn roughly while much of it moves.</param>
    public Renderer(bool mayHurry = false)
    {
        _pile = new(_meshes, new(), mayHurry);
        _outlined = new(_meshes);
        _loose = [new(_meshes), new(_meshes)];
        _textures = new(texture => new(texture, _loose), FramesTexturesAreKept);
        _flat = new(_textures, _patches);
    }

    /// <summary>Work to do ahead of time. Left for its first use, it would make a level stutter in the middle of play.</summary>
    public IEnumerable<Action> Preparations =>
    [
        .. Rehearsal.Of(_meshes),
        .. Rehearsal.Of(_patches),
        .. ((MeshPicture[])[_pile, _outlined, .. _loose]).Select(picture => (Action)(() => picture.Fit(Screen.Size))),
    ];

    public void Draw(DrawList frame, FrameOutput output)
    {
        _meshes.Lighting = frame.Lighting;
        UpdatePictures(frame);
        _toysTime.Stop();
        _flat.Begin(frame);
        _looseUsed = 0;
        foreach (var (layer, batch) in frame.Steps)
        {
            if (layer is null)
                _flat.Add(batch);
            else if (IsGlow(layer))
                _flat.Add(Sorted(layer), layer.Lens);
            else
                Show(PictureOf(layer), layer);
        }
        _flat.Finish(output);
        Gl.EndScissor();
        _textures.EndFrame();
        _meshes.EndFrame();
    }

    /// <summary>To be called when the frame is in sight. A software driver has its own ways to be in time.</summary>
    public void KeepInTime(bool wasLate, TimeSpan frameTime)
    {
        if (!Gl.IsSoftware && _toysTime.TryRead(out var toys))
            _quality.Judge(wasLate, toys, frameTime);
    }

    public Texture Read(RenderTexture texture) => _textures[texture].Drawing?.Read() ?? new(texture.Width, texture.Height);

    /// <summary>The pile comes last, so that the driver can fill the other pictures while the pile's shade is being worked out.</summary>
    private void UpdatePictures(DrawList frame)
    {
        MeshLayer? pile = null;
        _looseUsed = 0;
        foreach (var (layer, _) in frame.Steps)
        {
            if (layer is { Kind: MeshLayerKind.Pile })
                pile = layer;
            else if (layer is not null && !IsGlow(layer))
                Update(PictureOf(layer), layer, frame.Lighting);
        }
        if (pile is null)
            return;
        Gl.HandOver();
        Update(_pile, pile, frame.Lighting);
        Gl.HandOver();
    }

    /// <summary>A frame without toys is not timed: a card that draws in tiles would count what follows them.</summary>
    private void Update(MeshPicture picture, MeshLayer layer, in Lighting lighting)
    {
        _toysTime.Start();
        picture.Update(layer, lighting);
    }

    private void Show(MeshPicture picture, MeshLayer layer)
    {
        if (layer.Target is null)
            _flat.Add(picture, layer.Kind == MeshLayerKind.Outlined ? OutlinePixels(layer.Lens) : 0);
    }

    /// <summary>Bolts and whirls need no depth and are too quick to need smooth edges, so they get no picture of their own.</summary>
    private static bool IsGlow(MeshLayer layer) => layer is { Kind: MeshLayerKind.Loose, Target: null }
        && layer.Draws.TrueForAll(draw => draw.Surface is { Shading: Shading.Unlit, IsOpaque: false, TwoSided: true });

    private List<PlacedMesh> Sorted(MeshLayer layer)
    {
        _placed.Clear();
        foreach (var draw in layer.Draws)
            _placed.Add(PlacedMesh.Of(draw, layer.Lens));
        _placed.Sort(PlacedMesh.DrawingOrder);
        return _placed;
    }

    private MeshPicture PictureOf(MeshLayer layer) => layer switch
    {
        { Kind: MeshLayerKind.Pile } => _pile,
        { Kind: MeshLayerKind.Outlined } => _outlined,
        { Target: { } texture } => _textures[texture].Drawing ??= TakeLoose(),
        _ => NextLoose(),
    };

    private static float OutlinePixels(in Lens lens) =>
        lens.Pixels.X * (OutlineWidth + OutlineSwing * (float)double.SinPi(2 * Clock.Time / OutlinePulseSeconds));

    private MeshPicture NextLoose()
    {
        if (_looseUsed == _loose.Count)
            _loose.Add(new(_meshes));
        return _loose[_looseUsed++];
    }

    /// <summary>The texture gives it back when it is freed itself.</summary>
    private MeshPicture TakeLoose()
    {
        var picture = NextLoose();
        _loose.RemoveAt(--_looseUsed);
        return picture;
    }

    public void Dispose()
    {
        _textures.Dispose();
        foreach (var part in (IDisposable[])[_pile, _outlined, .. _loose, _meshes, _patches, _toysTime])
            part.Dispose();
    }
}

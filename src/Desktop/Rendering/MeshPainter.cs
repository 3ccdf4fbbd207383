using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>Draws meshes into a render target.</summary>
internal sealed class MeshPainter : IDisposable
{
    private const int FramesKept = 3600;
    private const int TrianglesBetweenHandOvers = 4000;

    /// <summary>Meshes outside the pile get a little more sun, to stand out from it.</summary>
    private const float LooseBrightness = 1.1f;

    /// <summary>A shadow takes this much of the sun for each unit of the light's shadow strength; the sky still shines into it.</summary>
    private const float SunTakenByShadow = 2;

    private readonly ShaderProgram _shadowed = new("Mesh.vert", "Lit.frag", "SHADE_FOR_PIXELS");

    /// <summary>
    /// Looks the shade up once for each vertex, since doing so for each pixel is more than half of a pixel's cost.
    /// That is good enough for the toys in a rough picture, but the floor has too few vertices for it.
    /// </summary>
    private readonly ShaderProgram _roughlyShadowed = new("Mesh.vert", "Lit.frag", "SHADE_FOR_CORNERS");
    private readonly ShaderProgram _lit = new("Mesh.vert", "Lit.frag");
    private readonly ShaderProgram _unlit = new("Mesh.vert", "Unlit.frag");
    private readonly ShaderProgram _rim = new("Mesh.vert", "Rim.frag");
    private readonly DeviceCopies<Mesh, GpuMesh> _meshes = new(mesh => new(mesh), FramesKept);
    private readonly TriangleSieve _sieve = new();
    private ShaderProgram? _program;
    private Surface? _surface;
    private Lens _lens;
    private ShadeMaps? _shade;
    private Vector2 _targetSize;
    private int _waitingTriangles;
    private bool _isRough;

    public Lighting Lighting { get; set; }

    /// <summary>Opens a target and empties parts of it. All areas are shares of the target, from 0 to 1.</summary>
    public void Begin(RenderTarget target, in Lens lens, ReadOnlySpan<Area> emptied, ShadeMaps? shade = null, bool isRough = false)
    {
        _lens = lens;
        _shade = shade;
        _targetSize = target.Size;
        _program = null;
        _surface = null;
        _waitingTriangles = 0;
        _isRough = isRough;
        target.Open();
        foreach (var area in emptied)
        {
            Confine(area);
            Gl.Clear(default);
        }
    }

    private void Confine(Area area) => Gl.Scissor(new(area.Min * _targetSize, area.Max * _targetSize));

    public void Draw(in PlacedMesh placed) => Prepare(placed, Area.Unit).Draw();

    /// <summary>Draws at least what lies in these tiles.</summary>
    public void Draw(in PlacedMesh placed, TileMask tiles)
    {
        if (tiles.Within(placed.Covers) is not { IsEmpty: false } part)
            return;
        if (!Gl.IsSoftware)
        {
            Prepare(placed, part).Draw();
            return;
        }
        var triangles = _sieve.Sift(placed, _isRough ? placed.Mesh.RoughTriangles : placed.Mesh.Triangles, _lens, _targetSize, tiles);
        if (triangles.IsEmpty)
            return;
        Prepare(placed, part).Draw(triangles);
        _waitingTriangles += triangles.Length / 3;
        if (_waitingTriangles >= TrianglesBetweenHandOvers)
        {
            _waitingTriangles = 0;
            Gl.HandOver();
        }
    }

    private GpuMesh Prepare(in PlacedMesh placed, Area within)
    {
        Confine(within);
        var program = ProgramFor(placed);
        if (program != _program)
            Use(program);
        if (placed.Surface != _surface)
            Use(placed.Surface);
        program.Set("toView", placed.ToView);

        // The world is left-handed, so what faces the eye runs clockwise, unless the mesh is mirrored.
        Gl.Cull(clockwise: placed.IsMirrored);
        return _meshes[PlacedMesh.Drawn(placed.Mesh)];
    }

    private ShaderProgram ProgramFor(in PlacedMesh placed) => placed.Surface.Shading switch
    {
        Shading.Unlit => _unlit,
        Shading.Rim => _rim,
        _ when _shade is null => _lit,
        _ => _isRough && placed.Mesh.RoughTriangles.Length < placed.Mesh.Triangles.Length ? _roughlyShadowed : _shadowed,
    };

    private void Use(in Surface surface)
    {
        _surface = surface;
        _program!.Set("tint", new Vector4(surface.Color.R, surface.Color.G, surface.Color.B, surface.Color.A));
        SetState(surface);
    }

    private void Use(ShaderProgram program)
    {
        _program = program;
        _surface = null;
        program.Use();
        var depth = _lens.Far - _lens.Near;
        program.Set("lens", new Vector4(Vector2.One / _lens.Extents, 2 / depth, -(_lens.Far + _lens.Near) / depth));
        program.Set("floorDepth", new Vector4(ShadeMaps.FloorDepth(_lens)));
        var sunTaken = MathF.Min(1, Lighting.ShadowStrength * SunTakenByShadow);
        program.Set("toSun", new Vector4(Lighting.SunDirection * new Vector3(1, 1, -1), sunTaken));
        program.Set("sun", Channels(Lighting.Sun) * (_shade is null ? LooseBrightness : 1));
        program.Set("ambient", Channels(Lighting.Ambient));
        program.Set("shadowColor", Vector4.Lerp(Vector4.One, Channels(Lighting.Shadow) * 2.5f, Lighting.ShadowStrength / 2));
        if (program == _shadowed || program == _roughlyShadowed)
            _shade!.Bind(program);
    }

    private static Vector4 Channels(Color color) => new(color.R, color.G, color.B, 1);

    private static void SetState(in Surface surface)
    {
        Gl.SetDepth(surface.DepthTest, isWritten: surface.IsOpaque);
        Gl.SetCulling(!surface.TwoSided);
        Gl.SetBlending(!surface.IsOpaque);
    }

    public void EndFrame() => _meshes.EndFrame();

    public void Dispose()
    {
        foreach (var part in (IDisposable[])[_shadowed, _roughlyShadowed, _lit, _unlit, _rim, _meshes])
            part.Dispose();
    }
}

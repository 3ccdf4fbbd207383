namespace Vantrel.Engine.Drawing;

public enum Shading
{
    /// <summary>Takes the sun, the sky, shade and gloss.</summary>
    Lit,

    /// <summary>Shows its colours as they are.</summary>
    Unlit,

    /// <summary>Shows the material's colour only where the surface turns away from the eye.</summary>
    Rim,
}

public enum Blend
{
    Normal,
    Additive,
}

/// <summary>All that decides how a mesh is painted, as it stood when a frame was drawn.</summary>
public readonly record struct Surface(
    Shading Shading, Blend Blend, Color Color, Texture? Texture, Vector2 TextureOffset, bool DepthTest, bool TwoSided, bool IsOpaque);

/// <summary>How a renderer's mesh is painted. The colour multiplies the mesh's own; an alpha below 1 makes it translucent.</summary>
public sealed class Material
{
    /// <summary>The property that is the colour of a material with <see cref="Shading.Rim"/>.</summary>
    public const string RimColorName = "_RimColor";

    public const string ColorName = "_Color";

    public Shading Shading { get; set; }
    public Blend Blend { get; set; }
    public Color Color { get; set; } = Color.White;

    /// <summary>Multiplies the colours of an unlit material.</summary>
    public Texture? Texture { get; set; }

    public Vector2 TextureOffset { get; set; }

    /// <summary>Switched off, the mesh is drawn over everything else that its camera shows.</summary>
    public bool DepthTest { get; set; } = true;

    public bool TwoSided { get; set; }

    internal Surface On(Mesh mesh)
    {
        bool hasNoHoles = Shading == Shading.Lit || (Shading == Shading.Unlit && Texture is null && mesh.LeastOpacity >= 1);
        return new(Shading, Blend, Color, Texture, TextureOffset, DepthTest, TwoSided, hasNoHoles && Blend == Blend.Normal && Color.A >= 1);
    }

    public static Material Rim(Color color) => new() { Shading = Shading.Rim, Color = color };

    public static int PropertyId(string name) => StableHash.Of(name);

    public void SetColor(string name, Color color) => SetColor(PropertyId(name), color);

    /// <summary>Sets a colour by its property id; a property that this material's shading lacks is ignored.</summary>
    public void SetColor(int id, Color color)
    {
        if (id == PropertyId(Shading == Shading.Rim ? RimColorName : ColorName))
            Color = color;
    }
}

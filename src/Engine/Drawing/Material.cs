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

/// <summary>All that decides how a mesh is painted, as it stood when a frame was drawn.</summary>
public readonly record struct Surface(Shading Shading, Color Color, bool DepthTest, bool TwoSided, bool IsOpaque);

/// <summary>How a renderer's mesh is painted. The colour multiplies the mesh's own; an alpha below 1 makes it translucent.</summary>
public sealed class Material
{
    /// <summary>The property that is the colour of a material with <see cref="Shading.Rim"/>.</summary>
    public const string RimColorName = "_RimColor";

    public const string ColorName = "_Color";

    public Shading Shading { get; set; }
    public Color Color { get; set; } = Color.White;

    /// <summary>Switched off, the mesh is drawn over the pile, but under collected and highlighted items.</summary>
    public bool DepthTest { get; set; } = true;

    public bool TwoSided { get; set; }

    internal Surface On(Mesh mesh)
    {
        var hasNoHoles = Shading == Shading.Lit || (Shading == Shading.Unlit && mesh.LeastOpacity >= 1);
        return new(Shading, Color, DepthTest, TwoSided, hasNoHoles && Color.A >= 1);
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

namespace Vantrel.Content.Items.Sculpting;

/// <summary>How one mesh is made.</summary>
internal abstract class Recipe
{
    /// <summary>The most triangles that an ordinary item may have, given that 180 items can lie on the board.</summary>
    public const int PileTriangles = 700;

    public const int CloseUpTriangles = 3000;

    public virtual string Name => GetType().Name;

    public virtual int Triangles => PileTriangles;

    /// <summary>The share of the triangles that is left while the pile moves.</summary>
    public virtual float RoughShare => 0.26f;

    /// <summary>The file that holds the recipe, without its ending: the cache watches it for changes.</summary>
    public virtual string SourceFile => GetType().Name;

    public abstract Figure Sculpt();
}

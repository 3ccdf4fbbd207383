namespace Vantrel.Content.Effects.Recipes;

/// <summary>One effect: its address, its length in seconds, and its particle systems from back to front.</summary>
public sealed record EffectRecipe(string Address, float Seconds, params ParticleStyle[] Layers)
{
    public bool Loops { get; init; }

    /// <summary>The colour of the layers that have none of their own, until code sets another.</summary>
    public Color Color { get; init; } = Color.White;

    /// <summary>Set for an effect whose first layer is fitted to the view. It is that layer's size until the fitting is done.</summary>
    public Vector2? ViewSize { get; init; }

    /// <summary>Puts the first system on the root, where callers look for it, and the others on children.</summary>
    public void Build(Node root)
    {
        foreach (var (index, style) in Layers.Index())
        {
            var node = index == 0 ? root : new Node($"Layer {index}", root) { Layer = root.Layer };
            var size = index == 0 ? ViewSize / Particles.NormalScale : null;
            node.Add(new Particles(style) { Duration = Seconds, Loops = Loops, StartColor = Color, StartSizePerAxis = size });
        }
    }
}

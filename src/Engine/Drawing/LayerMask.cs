/*
 * Packs a set of layers into 32 bits, where a layer's number is the position of its bit.
 */
namespace Vantrel.Engine.Drawing;

/// <summary>A set of layers.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static LayerMask All => new(uint.MaxValue);

    public static LayerMask None => default;

    public static LayerMask Of(params ReadOnlySpan<Layer> layers)
    {
        uint bits = 0;
        // Layers 0 and 3 give binary 1001; a repeated layer changes nothing.
        foreach (var layer in layers)
            bits |= 1u << (int)layer;
        return new(bits);
    }

    public static LayerMask AllBut(params ReadOnlySpan<Layer> layers) => new(~Of(layers).Bits);

    public bool Contains(Layer layer) => (Bits & 1u << (int)layer) != 0;
}

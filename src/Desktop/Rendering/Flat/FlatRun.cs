namespace Vantrel.Desktop.Rendering.Flat;

/// <summary>Triangles that are drawn in one call.</summary>
/// <param name="Texture">The device's name of their texture.</param>
/// <param name="BottomRowFirst">Whether that texture lies upside down.</param>
/// <param name="Reach">The pixels that they may paint.</param>
/// <param name="FirstVertex">Where they begin among the frame's vertices.</param>
/// <param name="VertexCount">Three for each.</param>
internal readonly record struct FlatRun(uint Texture, bool BottomRowFirst, Area Reach, int FirstVertex, int VertexCount)
{
    public Sampling Sampling { get; init; }

    /// <summary>Whether it hides what lies below, which then need not be read.</summary>
    public bool IsOpaque { get; init; }

    /// <summary>Whether its texture is itself drawn by the device, and not given in pixels.</summary>
    public bool ShowsDrawing { get; init; }
}

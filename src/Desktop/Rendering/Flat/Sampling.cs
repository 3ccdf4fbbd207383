namespace Vantrel.Desktop.Rendering.Flat;

/// <summary>
/// How a run reads its texture. A software driver spends most of a pixel's time on filtering, so that is left out where it changes nothing.
/// </summary>
internal enum Sampling
{
    Filtered,

    /// <summary>Each pixel takes the one texel that lies on it, as it is.</summary>
    Exact,

    /// <summary>The texture is plain white.</summary>
    None,
}

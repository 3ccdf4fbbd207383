using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// Meshes get smooth edges by being drawn larger than they are shown. A software driver must do less of that in a tall window to be in time.
/// </summary>
internal static class Supersampling
{
    /// <summary>In pixels: twice a 4K monitor. There a picture takes 84 MB, and a still finer monitor needs no larger ones.</summary>
    private const float TallestPicture = 4320;

    public static float For(Vector2 pixels) => pixels.Y switch
    {
        _ when !Gl.IsSoftware => Math.Clamp(TallestPicture / pixels.Y, 1, 2),
        <= 1300 => 2,
        <= 2000 => 1.5f,
        _ => 1,
    };
}

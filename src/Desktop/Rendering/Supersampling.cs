using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// Meshes get smooth edges by being drawn larger than they are shown. A software driver does less of that on a fine screen, to be in time.
/// </summary>
internal static class Supersampling
{
    public static float For(Vector2 pixels) => pixels.Y switch
    {
        _ when !Gl.IsSoftware => 2,
        <= 1300 => 2,
        <= 2000 => 1.5f,
        _ => 1,
    };
}

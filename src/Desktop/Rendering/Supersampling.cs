namespace Vantrel.Desktop.Rendering;

/// <summary>Meshes get smooth edges by being drawn larger than they are shown; the finer the screen, the less of that is needed.</summary>
internal static class Supersampling
{
    public static float For(Vector2 pixels) => pixels.Y switch
    {
        <= 1300 => 2,
        <= 2000 => 1.5f,
        _ => 1,
    };
}

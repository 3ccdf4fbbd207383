namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>How shade lies on the screen for one lens and one sun. Heights count towards the eye, from the plane through the origin.</summary>
public readonly record struct ShadeLayout(Lens Lens, Vector3 SunDirection)
{
    /// <summary>Whatever is higher casts its shadow as from this height, and darkens nothing round it.</summary>
    public const float Ceiling = 5;

    /// <summary>How far, in world units, a mesh changes the shade round it.</summary>
    private const float Spread = 0.65f;

    /// <summary>A lower sun would throw shadows across the whole box.</summary>
    private const float LowestSun = 0.5f;

    /// <summary>Shadows of their true length would leave the floor of a full box without any light.</summary>
    private const float Shortening = 0.7f;

    /// <summary>How far a shadow falls for each unit of height.</summary>
    public Vector2 Fall => -SunDirection.AsVector2() * Shortening / MathF.Max(LowestSun, -SunDirection.Z);

    public static float FloorDepth(in Lens lens) => lens.ToScreen(Vector3.Zero).Z;

    /// <summary>The pixels that a mesh covers or shades.</summary>
    public Area Reach(in PlacedMesh placed)
    {
        if (!placed.CastsShadow)
            return placed.OnScreen;
        float height = Math.Clamp(FloorDepth(Lens) - placed.InView.Center.Z, 0, Ceiling);
        return placed.OnScreen.Join(placed.OnScreen.Moved(Fall * height * Lens.PixelsPerUnit)).Grown(Spread * Lens.PixelsPerUnit);
    }
}

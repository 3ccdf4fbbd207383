namespace Vantrel.Engine.Drawing;

/// <summary>
/// An orthographic view of the world. Screen points count pixels from the lower left corner of the view, viewport
/// points run from 0 to 1, and the z of both is the distance in front of the camera.
/// </summary>
/// <param name="Position">Where the camera stands.</param>
/// <param name="Rotation">The camera looks along its own +z.</param>
/// <param name="Size">Half the height of what is seen, in world units.</param>
/// <param name="Pixels">The size of the picture.</param>
/// <param name="Near">Nothing nearer is drawn.</param>
/// <param name="Far">Nothing farther is drawn.</param>
public readonly record struct Lens(Vector3 Position, Quaternion Rotation, float Size, Vector2 Pixels, float Near, float Far)
{
    public float PixelsPerUnit => Pixels.Y / (2 * Size);

    /// <summary>Half the width and height of what is seen, in world units.</summary>
    public Vector2 Extents => new(Size * Pixels.X / Pixels.Y, Size);

    /// <summary>From the world to the camera's own space: x right, y up, z away.</summary>
    public Matrix4x4 WorldToView =>
        Matrix4x4.CreateTranslation(-Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));

    /// <summary>From the world to screen points, for callers that convert many.</summary>
    public Matrix4x4 WorldToScreen =>
        WorldToView * Matrix4x4.CreateScale(PixelsPerUnit, PixelsPerUnit, 1) * Matrix4x4.CreateTranslation(new Vector3(Pixels / 2, 0));

    public Vector3 ToScreen(Vector3 world)
    {
        var seen = Vector3.Transform(world - Position, Quaternion.Conjugate(Rotation));
        return new(seen.AsVector2() * PixelsPerUnit + Pixels / 2, seen.Z);
    }

    public Vector3 ToWorld(Vector3 screen) =>
        Position + Vector3.Transform(new Vector3((screen.AsVector2() - Pixels / 2) / PixelsPerUnit, screen.Z), Rotation);

    /// <summary>Whether any part of a box lies in the view.</summary>
    public bool Sees(Bounds world)
    {
        var seen = world.Transformed(WorldToView);
        return Vector3.LessThanOrEqualAll(seen.Min, new(Extents, Far)) && Vector3.GreaterThanOrEqualAll(seen.Max, new(-Extents, Near));
    }
}

using Vantrel.Game.Logic.Tapping;

namespace Vantrel.Playtest.Robots;

/// <summary>What a player sees of the pile: an item counts only where a ray from the camera reaches it before any other.</summary>
public static class BoardSight
{
    /// <summary>Where the eye looks for an item, in world units from its middle: there first, and then in two rings round it.</summary>
    private static readonly Vector3[] _glances = [Vector3.Zero, .. Ring(0.25f, 6), .. Ring(0.48f, 10)];

    private static IEnumerable<Vector3> Ring(float radius, int count) =>
        Enumerable.Range(0, count)
            .Select(index => index * MathF.Tau / count)
            .Select(angle => radius * new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)));

    /// <summary>A screen point at which a tap would take the item; null while it is buried, or covered by the interface.</summary>
    public static Vector2? Find(Node item)
    {
        if (Cameras.Main is not { } camera)
            return null;
        foreach (var glance in _glances)
        {
            var point = MiddleOfPixel(camera.ToScreen(item.Position + glance).AsVector2());
            if (InputLogic.FirstSeen(camera.Ray(point))?.Node == item
                && Canvases.View.Contains(point)
                && Canvases.Hit(point)?.Node.GetAbove<Selectable>() is null)
                return point;
        }

        return null;
    }

    /// <summary>
    /// A mouse can point only at the middle of a pixel, and near an outline half a pixel decides between a hit and a miss.
    /// </summary>
    private static Vector2 MiddleOfPixel(Vector2 point) => Vector2.Round(point, MidpointRounding.ToNegativeInfinity) + new Vector2(0.5f);
}

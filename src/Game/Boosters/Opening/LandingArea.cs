namespace Vantrel.Game.Boosters.Opening;

/// <summary>Where the hat's balls come down: one in each ninth of the ground that the pile covers, at the height of its top.</summary>
internal static class LandingArea
{
    private const int Parts = 3;
    private const float StillFallingHeight = 8;
    private const float Sinking = 0.87f;

    private static readonly Bounds _leastGround = Bounds.Around(Vector3.Zero, new(2.5f, 0, 3));

    /// <summary>Nine points in the container's own space, in random order.</summary>
    public static Vector3[] GenerateRandoPosition(Node container)
    {
        var height = GetHightestPosition(container);
        var ground = container.Children.Aggregate(_leastGround, (bounds, item) => bounds.Including(item.LocalPosition));
        var points =
            from across in Enumerable.Range(0, Parts)
            from along in Enumerable.Range(0, Parts)
            select ground.Min + ground.Size * new Vector3(across + Rng.Value, 0, along + Rng.Value) / Parts;
        return points.Select(point => point with { Y = height }).Shuffled();
    }

    private static float GetHightestPosition(Node container)
    {
        var highest = 0f;
        foreach (var item in container.Children)
        {
            if (item.LocalPosition.Y < StillFallingHeight && item.LocalPosition.Y > highest)
                highest = item.Position.Y;
        }

        return highest - Sinking;
    }
}

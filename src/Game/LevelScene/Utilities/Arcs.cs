namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>The curved paths of things that fly across the interface.</summary>
public static class Arcs
{
    /// <summary>Points of the curve at even steps. The end is included and the start is not.</summary>
    public static Vector3[] Bezier2Path(Vector3 start, Vector3 control, Vector3 end, int points) =>
        [.. Enumerable.Range(1, points).Select(step => Bezier2(start, control, end, (float)step / points))];

    public static Vector3 Bezier2(Vector3 start, Vector3 control, Vector3 end, float share) =>
        Vector3.Lerp(Vector3.Lerp(start, control, share), Vector3.Lerp(control, end, share), share);
}

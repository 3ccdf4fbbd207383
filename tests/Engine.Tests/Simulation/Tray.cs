/*
 * Builds a walled box of colliders and fills it with bodies for physics tests. Build puts the
 * floor and walls around Inside, and Drop then places items in the air, with hulls that Kind picks
 * and Egg computes. Drop takes places and turns from the shared Rng, so the seed of the host
 * decides the layout. Crate, Ball and Rod each make a single body at a given place.
 */
namespace Vantrel.Engine.Tests.Simulation;

/// <summary>The box of a level, and stand-ins for its items: balls, bricks and bent pieces of three hulls.</summary>
internal static class Tray
{
    public static Bounds Inside { get; } = new(new Vector3(-4.1f, 0, -4.55f), new Vector3(4.1f, 40, 4.55f));

    public static void Build()
    {
        Block(new Vector3(0, -2, 0), new Vector3(18, 4, 18));
        foreach (var side in new[] { -1, 1 })
        {
            // The walls are 4 thick, so a centre 2 beyond Inside puts the inner face on its edge:
            // 4.1 + 2 - 2 = 4.1.
            Block(new Vector3(side * (Inside.Max.X + 2), 18, 0), new Vector3(4, 44, 18));
            Block(new Vector3(0, 18, side * (Inside.Max.Z + 2)), new Vector3(18, 44, 4));
        }
    }

    private static void Block(Vector3 center, Vector3 size) =>
        new Node("Scenery") { Position = center }.Add(new BoxCollider { Size = size });

    public static Body Crate(Vector3 position)
    {
        var node = new Node("Crate") { Position = position };
        node.Add<BoxCollider>();
        return node.Add<Body>();
    }

    public static Body Ball(Vector3 position)
    {
        var node = new Node("Ball") { Position = position };
        node.Add<SphereCollider>();
        return node.Add<Body>();
    }

    /// <summary>A flat piece cut into three hulls.</summary>
    public static Body Rod(Quaternion rotation, Vector3 position)
    {
        var node = new Node("Rod") { Position = position, Rotation = rotation };
        foreach (var x in new[] { -0.5f, 0, 0.5f })
            node.Add(new BoxCollider { Center = new Vector3(x, 0, 0), Size = new Vector3(0.5f, 0.3f, 0.9f) });
        return node.Add<Body>();
    }

    /// <summary>Stacks the items in the air at free places, as a level does.</summary>
    public static Body[] Drop(int count)
    {
        // Shared by all items of the call and only ever raised, so later items start at the height
        // that earlier ones reached.
        var lift = 1.2f;
        return [.. Enumerable.Range(0, count).Select(number =>
        {
            var node = new Node("Item") { LocalScale = new Vector3(1.1f) };
            var extents = node.Add(new HullCollider { Hulls = Kind(number) }).Bounds.Extents;
            for (var attempt = 1; ; attempt++)
            {
                var place = new Vector3(Rng.Float(-3, 3), lift + Rng.Value, Rng.Float(-3.4f, 3.4f));
                var turn = Rng.Rotation();
                // Every eighth try for an item raises the height for the tries after it, so the
                // endless loop gets above the crowd at last.
                if (attempt % 8 == 0)
                    lift += 0.5f;
                if (Physics.OverlapBox(place, extents, turn).Count > 0)
                    continue;
                node.SetPose(place, turn);
                return node.Add(new Body { AngularVelocity = Rng.InUnitSphere() * 5 });
            }
        })];
    }

    /// <summary>
    /// The last kind is bent by x * x - 0.1: its outer eggs sit at y 0.1025 and the middle one at
    /// -0.1.
    /// </summary>
    private static Vector3[][] Kind(int number) => (number % 4) switch
    {
        0 => [Egg(default, new Vector3(0.55f))],
        1 => [Egg(default, new Vector3(0.6f, 0.2f, 0.55f))],
        2 => [Egg(default, new Vector3(0.4f, 0.65f, 0.4f))],
        _ => [.. new[] { -0.45f, 0, 0.45f }.Select(x => Egg(new Vector3(x, x * x - 0.1f, 0), new Vector3(0.33f, 0.25f, 0.25f)))],
    };

    private static Vector3[] Egg(Vector3 center, Vector3 radii) => [.. Enumerable.Range(0, 42).Select(i =>
    {
        // y runs from 41/42 to -41/42 and never meets a pole, so the root stays above zero. A step
        // of 2.4 radians is close to the golden angle and spreads the points evenly.
        float y = 1 - (2 * i + 1) / 42f, ring = MathF.Sqrt(1 - y * y);
        return center + radii * new Vector3(ring * MathF.Cos(i * 2.4f), y, ring * MathF.Sin(i * 2.4f));
    })];
}

namespace Vantrel.Engine.Maths;

/// <summary>The game's one source of chance. The host seeds it, so that a run can be replayed. Main thread only.</summary>
public static class Rng
{
    private static readonly HostLocal<Random> _source = new(() => new Random(0));

    /// <summary>From 0 up to, but not including, 1.</summary>
    public static float Value => _source.Value.NextSingle();

    public static void Seed(int seed) => _source.Value = new Random(seed);

    /// <summary>Both ends are included.</summary>
    public static int Int(int least, int most) => most <= least ? least : (int)_source.Value.NextInt64(least, most + 1L);

    /// <summary>From 0 up to, but not including, the count.</summary>
    public static int Index(int count) => Int(0, count - 1);

    public static float Float(float least, float most) => least + (most - least) * Value;

    public static T Choice<T>(IReadOnlyList<T> options) => options[Index(options.Count)];

    public static Vector3 InUnitSphere()
    {
        while (true)
        {
            var point = new Vector3(Float(-1, 1), Float(-1, 1), Float(-1, 1));
            if (point.LengthSquared() <= 1)
                return point;
        }
    }

    public static Quaternion Rotation()
    {
        var share = Value;
        var first = Vector2.Create(MathF.Sqrt(1 - share)) * OnCircle();
        var second = Vector2.Create(MathF.Sqrt(share)) * OnCircle();
        return new Quaternion(first.X, first.Y, second.X, second.Y);
    }

    private static Vector2 OnCircle()
    {
        var (sine, cosine) = MathF.SinCos(Value * MathF.Tau);
        return new Vector2(sine, cosine);
    }

    /// <summary>The items in random order, drawn once.</summary>
    public static T[] Shuffled<T>(this IEnumerable<T> items)
    {
        var order = items.ToArray();
        _source.Value.Shuffle(order);
        return order;
    }
}

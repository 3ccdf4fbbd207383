using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Vantrel.Engine.Simulation;

/// <summary>
/// Points laid out so that four are compared at a time, which any processor can, in the search for the farthest one in a direction.
/// A physics step spends most of its time on that search.
/// </summary>
internal sealed class PointCloud
{
    private const int Lanes = 4;

    /// <summary>
    /// Points are searched in this stride, and of those that are equally far the first one is found. Any other order would do as well,
    /// but would give every seed another pile.
    /// </summary>
    private const int Stride = 8;

    private readonly Vector3[] _points;
    private readonly Block[] _blocks;

    public PointCloud(Vector3[] points)
    {
        _points = new Vector3[points.Length + (-points.Length & (Lanes - 1))];
        Array.Fill(_points, points[0]);
        for (int first = 0, count = 0; first < Stride; first++)
        {
            for (var i = first; i < points.Length; i += Stride)
                _points[count++] = points[i];
        }

        // Each lane searches a run of neighbours.
        var run = _points.Length / Lanes;
        _blocks = new Block[run];
        for (var i = 0; i < run; i++)
            _blocks[i] = Block.Of(_points[i], _points[i + run], _points[i + 2 * run], _points[i + 3 * run]);
    }

    public Vector3 Farthest(Vector3 direction)
    {
        var x = Vector128.Create(direction.X);
        var y = Vector128.Create(direction.Y);
        var z = Vector128.Create(direction.Z);
        var numbers = Vector128<int>.Indices * _blocks.Length;
        var best = new Found(Vector128.Create(float.NegativeInfinity), numbers);
        foreach (ref readonly var block in _blocks.AsSpan())
        {
            best = best.Or(new(block.X * x + block.Y * y + block.Z * z, numbers));
            numbers += Vector128<int>.One;
        }
        best = best.Or(best.Shuffled(Vector128.Create(1, 0, 3, 2)));
        best = best.Or(best.Shuffled(Vector128.Create(2, 3, 0, 1)));
        return _points[best.Numbers.ToScalar()];
    }

    private readonly record struct Block(Vector128<float> X, Vector128<float> Y, Vector128<float> Z)
    {
        public static Block Of(Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
            new(Vector128.Create(a.X, b.X, c.X, d.X), Vector128.Create(a.Y, b.Y, c.Y, d.Y), Vector128.Create(a.Z, b.Z, c.Z, d.Z));
    }

    /// <summary>A point in each lane: how far it lies in the direction, and its number.</summary>
    private readonly record struct Found(Vector128<float> Reach, Vector128<int> Numbers)
    {
        /// <summary>Takes the other point in each lane in which that one is farther.</summary>
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Found Or(Found other) => new(
            Vector128.MaxNative(other.Reach, Reach),
            Vector128.ConditionalSelect(Vector128.GreaterThan(other.Reach, Reach).AsInt32(), other.Numbers, Numbers));

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Found Shuffled(Vector128<int> lanes) => new(Vector128.Shuffle(Reach, lanes), Vector128.Shuffle(Numbers, lanes));
    }
}

using System.Runtime.Intrinsics;

namespace Vantrel.Engine.Simulation;

/// <summary>
/// Points laid out so that eight are compared at a time in the search for the farthest one in a direction.
/// A physics step spends most of its time on that search.
/// </summary>
internal sealed class PointCloud
{
    private const int Lanes = 8;

    private readonly Vector3[] _points;
    private readonly Block[] _blocks;

    public PointCloud(Vector3[] points)
    {
        _points = [.. points, .. Enumerable.Repeat(points[0], -points.Length & (Lanes - 1))];
        _blocks = [.. _points.Chunk(Lanes).Select(chunk => new Block(Axis(chunk, 0), Axis(chunk, 1), Axis(chunk, 2)))];
    }

    private static Vector256<float> Axis(Vector3[] points, int axis) => Vector256.Create(Array.ConvertAll(points, point => point[axis]));

    public Vector3 Farthest(Vector3 direction)
    {
        var x = Vector256.Create(direction.X);
        var y = Vector256.Create(direction.Y);
        var z = Vector256.Create(direction.Z);
        var best = Vector256.Create(float.NegativeInfinity);
        Vector256<int> numbers = Vector256<int>.Indices, bestNumbers = numbers;
        foreach (ref readonly var block in _blocks.AsSpan())
        {
            var reach = block.X * x + block.Y * y + block.Z * z;
            bestNumbers = Vector256.ConditionalSelect(Vector256.GreaterThan(reach, best).AsInt32(), numbers, bestNumbers);
            best = Vector256.MaxNative(reach, best);
            numbers += Vector256.Create(Lanes);
        }

        return _points[bestNumbers[LaneOfGreatest(best)]];
    }

    private static int LaneOfGreatest(Vector256<float> values)
    {
        var most = Vector128.MaxNative(values.GetLower(), values.GetUpper());
        most = Vector128.MaxNative(most, Vector128.Shuffle(most, Vector128.Create(2, 3, 0, 1)));
        most = Vector128.MaxNative(most, Vector128.Shuffle(most, Vector128.Create(1, 0, 3, 2)));
        return BitOperations.TrailingZeroCount(Vector256.Equals(values, Vector256.Create(most)).ExtractMostSignificantBits()) & (Lanes - 1);
    }

    private readonly record struct Block(Vector256<float> X, Vector256<float> Y, Vector256<float> Z);
}

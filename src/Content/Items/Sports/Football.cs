using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>A white ball with blue five-sided patches.</summary>
internal sealed class Football : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(White, Ball(0.95))
        .Paint(Blue, point => Nearness(point) is var (nearest, second) ? second - PatchSize * nearest : 0)
        .Show(20, 10);

    private const float Golden = 1.618034f, PatchSize = 0.76f;

    /// <summary>The corners of an icosahedron are the middles of the patches; each stands for its opposite too.</summary>
    private static readonly Vector3[] _middles =
        [new(0, 1, Golden), new(0, -1, Golden), new(1, Golden, 0), new(-1, Golden, 0), new(Golden, 0, 1), new(Golden, 0, -1)];

    private static (float Nearest, float Second) Nearness(Vector3 point)
    {
        float nearest = 0, second = 0;
        foreach (var middle in _middles)
        {
            var nearness = MathF.Abs(Vector3.Dot(point, middle)) / middle.Length();
            second = MathF.Max(second, MathF.Min(nearest, nearness));
            nearest = MathF.Max(nearest, nearness);
        }
        return (nearest, second);
    }
}

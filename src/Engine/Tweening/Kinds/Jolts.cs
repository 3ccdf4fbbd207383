namespace Vantrel.Engine.Tweening.Kinds;

/// <summary>The offsets of a punch or a shake: a row of jolts that leaves from rest and comes back to it.</summary>
internal sealed class Jolts(Vector3[] offsets, bool slowsDown)
{
    // Shakes use a generator of their own with a fixed seed. Drawing from the game's would change the level that follows.
    private const int ShakeSeed = 7;

    public static Jolts Punch(Vector3 punch, float duration, int vibrato, float elasticity)
    {
        var offsets = Rest(duration, vibrato, out var count);
        for (var jolt = 0; jolt < count - 1; jolt++)
            offsets[jolt + 1] = punch * (1 - (float)jolt / count) * (jolt % 2 == 0 ? 1 : -Math.Clamp(elasticity, 0, 1));
        return new Jolts(offsets, slowsDown: true);
    }

    public static Jolts Shake(float duration, float strength, int vibrato, float randomness, bool fadeOut)
    {
        var offsets = Rest(duration, vibrato, out var count);
        var chance = new Random(ShakeSeed);
        var degrees = chance.NextSingle() * 360;
        for (var jolt = 0; jolt < count - 1; jolt++)
        {
            degrees += 180 + randomness * (2 * chance.NextSingle() - 1);
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
            offsets[jolt + 1] = new Vector3(cosine, sine, 0) * strength * (fadeOut ? 1 - (float)jolt / count : 1);
        }

        return new Jolts(offsets, fadeOut);
    }

    private static Vector3[] Rest(float duration, int vibrato, out int count)
    {
        count = Math.Max(2, (int)(vibrato * duration));
        return new Vector3[count + 1];
    }

    public Vector3 At(float share)
    {
        var count = offsets.Length - 1;
        share = Math.Clamp(share, 0, 1);

        // Slowing down, the n-th jolt lasts n times as long as the first.
        var position = slowsDown ? (MathF.Sqrt(1 + 4 * share * count * (count + 1)) - 1) / 2 : share * count;
        var index = Math.Min((int)position, count - 1);
        return Vector3.Lerp(offsets[index], offsets[index + 1], Ease.OutQuad.At(position - index));
    }
}

namespace Vantrel.Mediation.Runtime;

/// <summary>
/// The mediation's own random numbers. Ads load at moments that a replay cannot repeat, so they must not draw from the game's.
/// </summary>
public static class MediationRandom
{
    private static readonly HostLocal<Random> _random = new(() => new Random(GameTime.GetTimestamps().GetHashCode()));

    /// <summary>A whole number with both bounds included.</summary>
    public static int Range(int min, int max) => _random.Value.Next(min, max + 1);
}

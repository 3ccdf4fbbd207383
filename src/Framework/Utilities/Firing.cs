namespace Vantrel.Framework.Utilities;

/// <summary>The rules that core events and revenue events share.</summary>
internal static class Firing
{
    /// <summary>Both ends belong to the window; a negative end leaves it open.</summary>
    public static bool InWindow(double hours, double begin, double end) => hours >= begin && (end < 0 || hours <= end);

    /// <summary>Sends as often as the rate's whole part says, and once more with its fraction as the chance.</summary>
    public static void Shoot(float rate, Action send)
    {
        for (var shot = 0; shot < MathF.Floor(rate); shot++)
            send();
        if (rate % 1 > 0 && rate % 1 > Rng.Value)
            send();
    }
}

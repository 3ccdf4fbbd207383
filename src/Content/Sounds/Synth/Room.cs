namespace Vantrel.Content.Sounds.Synth;

/// <summary>Eight echoes of different length that feed one another, each turn a little softer and duller.</summary>
public sealed class Room(double seconds)
{
    /// <summary>
    /// All are primes, so the echoes seldom fall together. Their number is tied to the "sum / 4"
    /// below, which is twice the sum divided by eight.
    /// </summary>
    private static readonly int[] _lengths = [571, 709, 877, 1031, 1201, 1399, 1621, 1871];

    public float[] Echo(float[] dry)
    {
        var wet = new float[dry.Length + (int)(seconds * Signal.Rate)];
        var lines = _lengths.Select(length => new double[length]).ToArray();
        // The share kept on each turn, chosen so that a line of any length falls to a thousandth,
        // or by 60 decibels, after the given seconds.
        var keep = _lengths.Select(length => Math.Pow(0.001, length / (seconds * Signal.Rate))).ToArray();
        var places = new int[lines.Length];
        var dull = new double[lines.Length];
        for (var index = 0; index < wet.Length; index++)
        {
            double sum = 0, heard = 0;
            for (var line = 0; line < lines.Length; line++)
            {
                // Moving only 0.6 of the way to the new value is a low pass, which dulls each turn
                // further.
                dull[line] += 0.6 * (lines[line][places[line]] * keep[line] - dull[line]);
                sum += dull[line];
                heard += line % 2 == 0 ? dull[line] : -dull[line];
            }
            var input = index < dry.Length ? dry[index] : 0;
            // A second loop, because each line is fed from the sum of all eight.
            for (var line = 0; line < lines.Length; line++)
            {
                lines[line][places[line]] = input + dull[line] - sum / 4;
                places[line] = (places[line] + 1) % _lengths[line];
            }
            wet[index] = (float)(heard / 4);
        }
        return wet;
    }
}

namespace Vantrel.Content.Sounds.Synth;

/// <summary>Brings a finished sound to its loudness.</summary>
public static class Master
{
    // One decibel below full scale.
    private const double Ceiling = 0.891;

    public static float[] Effect(Signal signal, double seconds, double loudness)
    {
        // The filter runs before the cut and the fades, so that both ends still reach silence.
        var samples = signal.HighPass(25).Cut((int)Math.Round(seconds * Signal.Rate));
        var fadeIn = 0.002 * Signal.Rate;
        var fadeOut = Math.Max(fadeIn, samples.Length / 8.0);
        for (var index = 0; index < samples.Length; index++)
            samples[index] *= (float)(Wave.Rise(index, fadeIn) * Wave.Rise(samples.Length - 1 - index, fadeOut));
        // Measured last, since the fades also change the loudness.
        return Level(samples, loudness);
    }

    public static float[] Level(float[] samples, double loudness)
    {
        var gain = Math.Pow(10, (loudness - Loudness.Of(samples)) / 20);
        // The peak has priority over the loudness: if a gain of 2 is wanted but the peak is 0.6,
        // the gain stops at 1.485. This also keeps the samples within range for ToSixteenBits.
        gain = Math.Min(gain, Ceiling / samples.Max(Math.Abs));
        return Array.ConvertAll(samples, sample => (float)(sample * gain));
    }

    public static short[] ToSixteenBits(float[] samples) => Array.ConvertAll(samples, sample => (short)Math.Round(sample * short.MaxValue));
}

namespace Vantrel.Content.Sounds.Synth;

/// <summary>How loud a sound seems: the loudest 0.4 seconds, weighted as the ear hears them, in decibels.</summary>
public static class Loudness
{
    /// <summary>
    /// Shorter sounds are still divided by this full length, so a brief click measures softer than
    /// a lasting tone of equal strength.
    /// </summary>
    private const int Window = (int)(0.4 * Signal.Rate);
    private const double FourDecibels = 1.585;

    public static double Of(float[] samples)
    {
        var rumble = new Filter(0.5);
        var treble = new Filter(0.7);
        // Running totals, with a zero in front: the energy of any window is the difference of two
        // entries.
        var energy = new double[samples.Length + 1];
        for (var index = 0; index < samples.Length; index++)
        {
            var heard = treble.Treble(rumble.High(samples[index], 38), 1890, FourDecibels);
            energy[index + 1] = energy[index] + heard * heard;
        }

        var loudest = 0.0;
        for (var end = Math.Min(Window, samples.Length); end <= samples.Length; end += 441)
            loudest = Math.Max(loudest, energy[end] - energy[Math.Max(0, end - Window)]);
        // The tiny addend keeps silence finite, at -120.7 instead of minus infinity.
        return 10 * Math.Log10(loudest / Window + 1e-12) - 0.7;
    }
}

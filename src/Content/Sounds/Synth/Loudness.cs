namespace Vantrel.Content.Sounds.Synth;

/// <summary>How loud a sound seems: the loudest 0.4 seconds, weighted as the ear hears them, in decibels.</summary>
public static class Loudness
{
    private const int Step = Signal.Rate / 100;
    private const int StepsInWindow = 40;
    private const double FourDecibels = 1.585;

    public static double Of(float[] samples)
    {
        var rumble = new Filter(0.5);
        var treble = new Filter(0.7);
        var energy = 0.0;
        var energyAtStep = new List<double> { 0 };
        for (var index = 0; index < samples.Length; index++)
        {
            var heard = treble.Treble(rumble.High(samples[index], 38), 1890, FourDecibels);
            energy += heard * heard;
            if ((index + 1) % Step == 0)
                energyAtStep.Add(energy);
        }

        var loudest = energyAtStep.Count <= StepsInWindow ? energy : 0;
        for (var end = StepsInWindow; end < energyAtStep.Count; end++)
            loudest = Math.Max(loudest, energyAtStep[end] - energyAtStep[end - StepsInWindow]);
        return 10 * Math.Log10(loudest / (StepsInWindow * Step) + 1e-12) - 0.7;
    }
}

namespace Vantrel.Content.Sounds.Synth;

/// <summary>Shapes of one cycle and shapes over time. Phases count in turns, times in seconds.</summary>
public static class Wave
{
    /// <summary>Plain arithmetic instead of Math.Sin: faster, and the same on every machine.</summary>
    public static double Sine(double phase)
    {
        phase -= Math.Floor(phase + 0.5);
        if (phase > 0.25)
            phase = 0.5 - phase;
        else if (phase < -0.25)
            phase = -0.5 - phase;
        var x = phase * Math.Tau;
        var s = x * x;
        return x * (1 - s / 6 * (1 - s / 20 * (1 - s / 42 * (1 - s / 72 * (1 - s / 110)))));
    }

    public static double Triangle(double phase) => 1 - 4 * Math.Abs(phase + 0.25 - Math.Floor(phase + 0.25) - 0.5);

    /// <summary>A saw whose jump is rounded over two samples, which keeps out the false tones of aliasing.</summary>
    public static double Saw(double phase, double step)
    {
        phase -= Math.Floor(phase);
        var near = phase < step ? phase / step - 1 : phase > 1 - step ? (phase - 1) / step + 1 : 0;
        return 2 * phase - 1 - near * Math.Abs(near);
    }

    /// <summary>Falls to a tenth within the given time, to a hundredth within twice that time.</summary>
    public static double Decay(double time, double tenth) => Math.Exp(-2.302585 * time / tenth);

    /// <summary>Struck at once, then dying away.</summary>
    public static double Strike(double time, double tenth) => Rise(time, 0.002) * Decay(time, tenth);

    /// <summary>Rises from 0 to 1 without corners.</summary>
    public static double Rise(double time, double seconds)
    {
        var x = Math.Clamp(time / seconds, 0, 1);
        return x * x * (3 - 2 * x);
    }

    /// <summary>Swells and fades; the peak lies at the given part of the length.</summary>
    public static double Swell(double time, double seconds, double peak = 0.5)
    {
        var x = Math.Clamp(time / seconds, 0, 1);
        var sine = Sine(Math.Pow(x, Math.Log(0.5) / Math.Log(peak)) / 2);
        return sine * sine;
    }

    /// <summary>Moves evenly in pitch from one frequency to another, then stays there.</summary>
    public static Func<double, double> Glide(double from, double to, double seconds) =>
        time => from * Math.Pow(to / from, Math.Clamp(time / seconds, 0, 1));
}

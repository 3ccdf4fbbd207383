namespace Vantrel.Content.Sounds.Synth;

/// <summary>A piece of sound on a time line. Pieces are added, shifted, made softer and filtered; none ever changes.</summary>
public sealed class Signal
{
    public const int Rate = SoundClip.SampleRate;

    private readonly int _start;
    private readonly float[] _samples;

    private Signal(float[] samples, int start = 0)
    {
        _samples = samples;
        _start = start;
    }

    public double Loudness => Synth.Loudness.Of(_samples);

    /// <summary>Computes a piece sample by sample; the wave is asked for its value at each time, in order.</summary>
    public static Signal Of(double seconds, Func<double, double> wave)
    {
        var samples = new float[(int)Math.Round(seconds * Rate)];
        for (var index = 0; index < samples.Length; index++)
            samples[index] = (float)wave(index / (double)Rate);
        return new(samples);
    }

    public static Signal Sum(IEnumerable<Signal> pieces)
    {
        var sum = new float[Rate];
        var end = 0;
        foreach (var piece in pieces)
        {
            end = Math.Max(end, piece._start + piece._samples.Length);
            if (end > sum.Length)
                Array.Resize(ref sum, 2 * end);
            for (var index = 0; index < piece._samples.Length; index++)
                sum[piece._start + index] += piece._samples[index];
        }
        return new(sum[..end]);
    }

    public static Signal operator +(Signal a, Signal b) => Sum([a, b]);
    public static Signal operator *(Signal a, double gain) => a.Through((sample, _) => sample * gain);
    public static Signal operator /(Signal a, double divisor) => a * (1 / divisor);

    public Signal At(double seconds) => new(_samples, _start + (int)Math.Round(seconds * Rate));

    /// <summary>Passes every sample through a process, which is told the time since the piece began.</summary>
    public Signal Through(Func<double, double, double> process)
    {
        var result = new float[_samples.Length];
        for (var index = 0; index < result.Length; index++)
            result[index] = (float)process(_samples[index], index / (double)Rate);
        return new(result, _start);
    }

    public Signal Shape(Func<double, double> loudness) => Through((sample, time) => sample * loudness(time));

    /// <summary>Presses the peaks down, which makes a sound fuller and rougher.</summary>
    public Signal Drive(double amount) =>
        Through((sample, _) => sample * amount / Math.Sqrt(1 + sample * sample * amount * amount));

    public Signal LowPass(double hertz) => LowPass(_ => hertz);
    public Signal LowPass(Func<double, double> hertz) => Filtered(hertz, new Filter(0.7).Low);
    public Signal HighPass(double hertz) => Filtered(_ => hertz, new Filter(0.7).High);
    public Signal BandPass(double hertz, double q = 2) => BandPass(_ => hertz, q);
    public Signal BandPass(Func<double, double> hertz, double q = 2) => Filtered(hertz, new Filter(q).Band);

    /// <summary>The frequency may glide. It is read only at every sixteenth sample, which is too fine a step to be heard.</summary>
    private Signal Filtered(Func<double, double> hertz, Func<double, double, double> pass)
    {
        var count = 0;
        var now = 0.0;
        return Through((sample, time) => pass(sample, now = count++ % 16 == 0 ? hertz(time) : now));
    }

    /// <summary>Adds the echo of a small, soft room, which rings on after the end.</summary>
    public Signal Room(double amount) => this + Echo(0.5) * amount;

    /// <summary>The echo alone.</summary>
    public Signal Echo(double seconds) => new(new Room(seconds).Echo(_samples), _start);

    /// <summary>The samples from the start of the time line; silence where nothing sounds.</summary>
    public float[] Cut(int length)
    {
        var cut = new float[length];
        for (var index = 0; index < _samples.Length && _start + index < length; index++)
            cut[_start + index] = _samples[index];
        return cut;
    }

    /// <summary>A loop without a seam: what rings on past the end sounds at the beginning.</summary>
    public float[] Loop(int length)
    {
        var loop = new float[length];
        for (var index = 0; index < _samples.Length; index++)
            loop[(_start + index) % length] += _samples[index];
        return loop;
    }
}

namespace Vantrel.Content.Sounds.Synth;

/// <summary>A filter of second order whose frequency may move at every sample.</summary>
public sealed class Filter(double q)
{
    private double _hertz, _slope, _scale;
    private double _first, _second;

    public double Low(double sample, double frequency) => Step(sample, frequency).Low;

    public double High(double sample, double frequency)
    {
        var (low, band) = Step(sample, frequency);
        return sample - band / q - low;
    }

    /// <summary>A band pass. The centre frequency passes unchanged, whatever the filter's q.</summary>
    public double Band(double sample, double frequency) => Step(sample, frequency).Band / q;

    /// <summary>Makes everything above the frequency louder or softer.</summary>
    public double Treble(double sample, double frequency, double gain)
    {
        var (low, band) = Step(sample, frequency);
        return low + Math.Sqrt(gain) * band / q + gain * (sample - band / q - low);
    }

    private (double Low, double Band) Step(double sample, double frequency)
    {
        if (frequency != _hertz)
        {
            _hertz = frequency;
            _slope = Math.Tan(Math.PI * Math.Min(frequency, 0.48 * Signal.Rate) / Signal.Rate);
            _scale = 1 / (1 + _slope * (_slope + 1 / q));
        }
        var band = _scale * (_first + _slope * (sample - _second));
        var low = _second + _slope * band;
        _first = 2 * band - _first;
        _second = 2 * low - _second;
        return (low, band);
    }
}

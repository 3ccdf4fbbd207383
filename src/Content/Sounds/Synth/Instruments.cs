using static Vantrel.Content.Sounds.Synth.Wave;

namespace Vantrel.Content.Sounds.Synth;

/// <summary>The instruments of all sounds and both pieces of music. A decay is the time in which a tone falls to a tenth.</summary>
public static class Instruments
{
    public static Signal Mallet(Pitch pitch, double decay = 0.2, double overtone = 0.25)
    {
        var hertz = pitch.Hertz;
        return Signal.Of(3 * decay, time =>
            Sine(hertz * time) * Strike(time, decay) + overtone * Sine(4 * hertz * time) * Strike(time, decay / 4));
    }

    /// <summary>Bright when struck, a pure tone later. High bells are struck more softly, or they would hurt.</summary>
    public static Signal Bell(Pitch pitch, double decay = 0.2)
    {
        var hertz = pitch.Hertz;
        var brightness = Math.Min(2, 2000 / hertz);
        return Signal.Of(3 * decay, time => Strike(time, decay)
            * Sine(hertz * time + brightness * Math.Max(0, 1 - time / 0.2) * Sine(3 * hertz * time) / Math.Tau));
    }

    public static Signal Pop(double from, double to, double decay = 0.05) =>
        Sweep(3 * decay, Glide(from, to, 0.04)).Shape(time => Strike(time, decay));

    /// <summary>A low thump. It is distorted to give it overtones, which small loudspeakers can play.</summary>
    public static Signal Thud(double from = 120, double to = 45) =>
        Sweep(0.3, Glide(from, to, 0.12)).Shape(time => Strike(time, 0.12)).Drive(3);

    public static Signal Hoot(double from, double to, double seconds) =>
        Sweep(seconds, Glide(from, to, seconds)).Shape(time => Swell(time, seconds));

    /// <summary>A bare sine, or another wave, whose frequency moves.</summary>
    public static Signal Sweep(double seconds, Func<double, double> hertz, Func<double, double>? wave = null)
    {
        var phase = 0.0;
        wave ??= Sine;
        return Signal.Of(seconds, time => wave(phase += hertz(time) / Signal.Rate));
    }

    public static Signal Noise(double seconds, uint seed = 1)
    {
        var dice = new Dice(seed);
        return Signal.Of(seconds, _ => dice.Roll());
    }

    /// <summary>A breath of air that glides, swells and fades; the peak lies at the given part of the length.</summary>
    public static Signal Air(double from, double to, double seconds, double peak = 0.5) =>
        Noise(seconds).BandPass(Glide(from, to, seconds)).Shape(time => Swell(time, seconds, peak)) * 2;

    /// <summary>Low noise that rolls unevenly and dies away.</summary>
    public static Signal Rumble(double seconds, double hertz, double decay)
    {
        var roll = new Filter(0.7);
        var dice = new Dice(9);
        return Noise(seconds).LowPass(hertz).Shape(time =>
            Math.Sqrt(Signal.Rate / hertz / 4) * Decay(time, decay) * Math.Clamp(0.6 + 25 * roll.Low(dice.Roll(), 8), 0.1, 1.5));
    }

    /// <summary>A short, dry knock of noise: clapping hands, crackling wood.</summary>
    public static Signal Clap(double hertz, double decay = 0.012) =>
        Noise(3 * decay, (uint)hertz).BandPass(hertz, 1.5).Shape(time => Decay(time, decay)) * 2;

    /// <summary>Something light and hollow that strikes against wood, each time a little differently.</summary>
    public static Signal Knock(Dice dice) => Mallet(dice.Between(180, 260), 0.06) + Clap(dice.Between(500, 900)) / 3;

    /// <summary>Several saws, each a few cents off. The frequency may move.</summary>
    public static Signal Saws(double seconds, Func<double, double> hertz, params double[] cents)
    {
        var ratios = cents.Select(cent => Math.Pow(2, cent / 1200)).ToArray();
        var phases = cents.Select((_, index) => index / (double)cents.Length).ToArray();
        return Signal.Of(seconds, time =>
        {
            var sum = 0.0;
            var steps = hertz(time) / Signal.Rate;
            for (var index = 0; index < phases.Length; index++)
            {
                var step = steps * ratios[index];
                sum += Saw(phases[index] += step, step);
            }
            return sum / phases.Length;
        });
    }

    /// <summary>
    /// Slides into the tone from below; a long tone begins to tremble. The bend is in semitones.
    /// The middle saw is the loudest, because three equally loud ones would cancel each other again and again.
    /// </summary>
    public static Signal Brass(Pitch pitch, double seconds, Func<double, double>? bend = null)
    {
        double Hertz(double time) => pitch.Hertz * Math.Pow(2, (bend?.Invoke(time) ?? 0) / 12
            - 0.03 * Decay(time, 0.06) + 0.008 * Rise(time - 0.3, 0.4) * Sine(5.5 * time));

        return (Saws(seconds + 0.08, Hertz, 0) + Saws(seconds + 0.08, Hertz, -6, 6) / 2)
            .LowPass(Glide(600, 3500, 0.06))
            .Shape(time => Rise(time, 0.025) * (1 - Rise(time - seconds, 0.08)) * (0.75 + 0.25 * Decay(time, 0.15)));
    }

    /// <summary>
    /// A plucked string that is damped when its time is over. Small loudspeakers play none of its keynotes, only the overtones of the saw.
    /// </summary>
    public static Signal Bass(Pitch pitch, double seconds) =>
        Saws(seconds + 0.08, _ => pitch.Hertz, 0)
            .LowPass(Glide(800, 350, 0.25))
            .Shape(time => Strike(time, 0.9) * (1 - Rise(time - seconds, 0.08)));

    /// <summary>Comes and goes slowly, so that one chord melts into the next.</summary>
    public static Signal Pad(Pitch pitch, double seconds) =>
        Saws(seconds + 0.7, _ => pitch.Hertz, -7, 1, 6)
            .LowPass(time => 500 + 400 * Swell(time, seconds))
            .Shape(time => Rise(time, 0.5) * (1 - Rise(time - seconds, 0.7)));

    public static Signal Shaker(double hertz = 7000) =>
        Noise(0.09).BandPass(hertz, 1).Shape(time => Swell(time, 0.09, 0.25));

    public static Signal Snap() => Clap(1900, 0.02) + Clap(2600, 0.008).At(0.008);

    /// <summary>A small drum struck with the fingers.</summary>
    public static Signal Drum(Pitch pitch, double decay = 0.12) =>
        Sweep(3 * decay, time => pitch.Hertz * (1 + 0.5 * Decay(time, 0.03))).Shape(time => Strike(time, decay))
        + Clap(700, 0.006) / 2;

    public static Signal Many(int count, Func<int, Signal> play) => Signal.Sum(Enumerable.Range(0, count).Select(play));

    /// <summary>One piece for each note, evenly spaced.</summary>
    public static Signal Row(string notes, double every, Func<Pitch, Signal> play) =>
        Signal.Sum(notes.Split(' ').Select((note, index) => play(note).At(index * every)));

    /// <summary>Notes written "C4+E4", struck almost together.</summary>
    public static Signal Strum(string notes, Func<Pitch, Signal> play) => Row(notes.Replace('+', ' '), 0.009, play);
}

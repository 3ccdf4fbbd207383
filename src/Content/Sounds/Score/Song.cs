using Vantrel.Content.Sounds.Synth;

namespace Vantrel.Content.Sounds.Score;

/// <summary>Parts that play together in 4/4 and, at the end, run into their own beginning without a seam.</summary>
public sealed class Song(string name, int beatsPerMinute, int bars, double swing = 0.5)
{
    private const double Loudness = -16;

    private readonly List<Part> _parts = [];

    /// <summary>Plays a sign of the score for a number of seconds, with a force around 1.</summary>
    public delegate Signal Player(string sign, double seconds, double force);

    private sealed record Part(string Name, double Decibels, double Room, List<Note> Notes, Player Play);

    public string Name => name;
    public double Seconds => bars * BarSeconds;
    private double BarSeconds => 240.0 / beatsPerMinute;

    /// <summary>
    /// Adds a part.
    /// It is brought to <paramref name="decibels"/> whatever its instrument, and <paramref name="room"/> is its share of echo.
    /// </summary>
    public Song Add(string part, double decibels, double room, string score, Player play)
    {
        _parts.Add(new(part, decibels, room, Notation.Read(score, bars), play));
        return this;
    }

    public float[] Mix()
    {
        var played = _parts.Select(Play).ToArray();
        var echo = Signal.Sum(played.Zip(_parts, (signal, part) => signal * part.Room)).Echo(0.9);
        var length = (int)Math.Round(Seconds * Signal.Rate);
        var loop = Master.Level((Signal.Sum(played) + echo).HighPass(30).Loop(length), Loudness);

        // The loop is rotated to begin at a zero crossing before the first note, so that its very first start does not click.
        var start = Enumerable.Range(0, 250).MinBy(index => Math.Abs(loop[index]));
        return [.. loop[start..], .. loop[..start]];
    }

    /// <summary>Plays a part as a musician would: the notes come a little early or late and are struck unevenly.</summary>
    private Signal Play(Part part, int number)
    {
        var dice = new Dice((uint)number + 1);
        var signal = Signal.Sum(part.Notes.Select(note =>
        {
            var late = 0.012 + 0.006 * dice.Roll();
            var force = note.Force * Accent(note.Start) * (1 + 0.1 * dice.Roll());
            return (part.Play(note.Sign, note.Length * BarSeconds, force) * force).At(Swing(note.Start) * BarSeconds + late);
        }));
        return signal * Math.Pow(10, (part.Decibels - signal.Loudness) / 20);
    }

    /// <summary>The time of a note with swing: the middle of each beat is delayed to the share <c>swing</c> of that beat.</summary>
    private double Swing(double start)
    {
        var beat = Math.Floor(start * 4 + 1e-9);
        var within = start * 4 - beat;
        return (beat + (within < 0.5 ? 2 * within * swing : swing + (2 * within - 1) * (1 - swing))) / 4;
    }

    /// <summary>How hard a note is struck: harder on a beat than between beats, and in every four bars hardest in the third.</summary>
    private static double Accent(double start)
    {
        var eighth = start * 8 % 8;
        var weight = eighth < 0.01 ? 1.1 : Math.Abs(eighth - 4) < 0.01 ? 1.05 : eighth % 2 < 0.01 ? 1 : 0.88;
        return weight * (0.9 + 0.15 * Wave.Swell(start % 4, 4, 0.6));
    }
}

namespace Vantrel.Content.Sounds.Synth;

/// <summary>A frequency, written as a note ("C5", A4 being 440 Hz) or in hertz.</summary>
public readonly record struct Pitch(double Hertz)
{
    public static implicit operator Pitch(double hertz) => new(hertz);

    public static implicit operator Pitch(string note)
    {
        var semitone = note[0] switch { 'C' => 0, 'D' => 2, 'E' => 4, 'F' => 5, 'G' => 7, 'A' => 9, 'B' => 11, _ => -1 };
        if (semitone < 0 || note.Length != 2 || !char.IsAsciiDigit(note[1]))
            throw new FormatException($"\"{note}\" is no note of C major, such as C5.");
        return new(440 * Math.Pow(2, (semitone - 9) / 12.0 + (note[1] - '4')));
    }
}

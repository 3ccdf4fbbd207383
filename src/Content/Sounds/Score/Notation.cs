namespace Vantrel.Content.Sounds.Score;

/// <summary>One sign of a score: when it sounds and how long, in bars, and how hard it is struck.</summary>
public readonly record struct Note(string Sign, double Start, double Length, double Force);

/// <summary>
/// Bars stand between "|" or on lines of their own, and each is divided evenly among its signs.
/// "C5" sounds, "C4+E4" sound together, "-" holds on, "." is silent; a comma behind a sign makes it soft.
/// </summary>
public static class Notation
{
    /// <summary>A text with fewer bars than the song starts over again.</summary>
    public static List<Note> Read(string text, int bars)
    {
        var written = text.Split(['|', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        if (bars % written.Length != 0)
            throw new FormatException($"{written.Length} bars do not fill a song of {bars}.");

        var notes = new List<Note>();
        for (var bar = 0; bar < bars; bar++)
        {
            var signs = written[bar % written.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var length = 1.0 / signs.Length;
            for (var index = 0; index < signs.Length; index++)
            {
                if (signs[index] == "-")
                    notes[^1] = notes[^1] with { Length = notes[^1].Length + length };
                else if (signs[index] != ".")
                    notes.Add(new(signs[index].TrimEnd(','), bar + index * length, length, signs[index].EndsWith(',') ? 0.6 : 1));
            }
        }
        return notes;
    }
}

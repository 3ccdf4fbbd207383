/*
 * Sets the home music as text, one constant for each voice, and gives each text a level, a share
 * of echo and an instrument in a Song of 16 bars at 96 beats a minute, which lasts 40 seconds.
 * Song.Add parses the texts while the static field is initialised, so a bar count that does not
 * divide 16 fails there. The lambdas run only when the song is mixed, so a wrong note name shows
 * up only then.
 */
using Vantrel.Content.Sounds.Synth;
using static Vantrel.Content.Sounds.Synth.Instruments;

namespace Vantrel.Content.Sounds.Score;

/// <summary>The music of the home screen: a sunny, unhurried tune.</summary>
public static class MusicHome
{
    /// <summary>
    /// The player ignores the length of a note, so "-" and "." sound alike here. G4, B4 and D5 in
    /// the last bar lead back to the E5 of the first.
    /// </summary>
    private const string Tune = """
        E5 - - D5 C5 - G4 -  | A4 - - B4 C5 - - -   | A4 - C5 - F5 - E5 -  | D5 - - - - . C5 D5
        E5 - - D5 C5 - G4 -  | A4 - - B4 C5 - E5 -  | F5 - - E5 D5 - A4 -  | B4 - - C5 D5 - - .
        C5 F5 A5 - - G5 F5 - | D5 G5 B5 - - A5 G5 - | G5 - - E5 D5 - B4 -  | C5 - - D5 E5 - - .
        A4 - C5 D5 F5 - E5 - | D5 - - E5 F5 - D5 -  | E5 - D5 - C5 - - -   | . . . . G4, - B4 D5
        """;

    private const string SecondVoice = """
        . | . | . | .
        . | . | . | .
        A4 C5 F5 - - E5 C5 - | B4 D5 G5 - - F5 D5 - | E5 - - B4 B4 - G4 -  | A4 - - B4 C5 - - .
        F4 - A4 - C5 - C5 -  | B4 - - C5 D5 - B4 -  | C5 - B4 - G4 - - -   | .
        """;

    /// <summary>
    /// Bells strike only where the tune strikes nothing: in bar 8, G5 B5 D6 sound over its held D5.
    /// </summary>
    private const string Bells = """
        . | . | . | . . . G5 . B5 . .
        . | . | . | . . . . . G5 B5 D6
        . | . | . | . . . . . A5 C6 E6
        . | . | . . . . . E5 G5 C6 | .
        """;

    /// <summary>
    /// All chords fall between beats, so swing delays each of them: the first of bar 5 comes 1.57
    /// beats into the bar, not 1.5.
    /// </summary>
    private const string Chords = """
        . | . | . | .
        . . . E4+G4 . . . E4+G4         | . . . E4+A4 . . . E4+A4
        . . . F4+A4 . . . F4+A4         | . . . D4+G4 . . . D4+G4
        . F4+A4 . F4+A4 . F4+A4 . F4+A4 | . D4+G4 . D4+G4 . D4+G4 . D4+G4
        . E4+G4 . E4+G4 . E4+G4 . E4+G4 | . E4+A4 . E4+A4 . E4+A4 . E4+A4
        . . . F4+A4 . . . F4+A4         | . . . D4+G4 . . . D4+G4
        . . . E4+G4 . . . .             | .
        """;

    /// <summary>
    /// One sign fills a bar, so a chord is held for 2.5 seconds and fades during the next one.
    /// </summary>
    private const string Harmony = """
        G3+C4+E4 | A3+C4+E4 | A3+C4+F4 | G3+B3+D4
        G3+C4+E4 | A3+C4+E4 | A3+D4+F4 | G3+B3+F4
        C4+F4+A4 | B3+D4+G4 | B3+E4+G4 | C4+E4+A4
        C4+F4+A4 | B3+F4+G4 | C4+E4+G4 | B3+D4+G4
        """;

    /// <summary>
    /// Here "-" does count: "C3 - - ." holds the string for three eighths of a bar, about 0.94
    /// seconds, before it is damped.
    /// </summary>
    private const string BassLine = """
        C3 - - . G2 - - B2   | A2 - - . E2 - - G2   | F2 - - . C3 - - .    | G2 - - . D3 - B2 -
        C3 - . G2 C3 - . B2  | A2 - . E2 A2 - . C3  | D3 - . A2 F2 - . A2  | G2 - . D3 B2 - . G2
        F2 - . C3 F2 - . F2  | G2 - . D3 G2 - F2 -  | E2 - . B2 E2 - B2 -  | A2 - . E2 A2 - G2 -
        F2 - . C3 F2 - . F2  | G2 - . D3 G2 - B2 -  | C3 - . G2 C3 - - .   | G2 - - . . . A2 B2
        """;

    private const string ShakerLine = """
        x, x x, x x, x x, x  | x, x x, x x, x x, x  | x, x x, x x, x x, x  | x, x x, x x, x x x
        x, x x, x x, x x, x  | x, x x, x x, x x, x  | x, x x, x x, x x, x  | x, x x, x x, x x x
        x, x x, x x, x x, x  | x, x x, x x, x x, x  | x, x x, x x, x x, x  | x, x x, x x, x x x
        x, x x, x x, x x, x  | x, x x, x x, x x, x  | x, x x, x x, . . .   | . . . . . . x, x
        """;

    private const string Snaps = """
        .       | .       | . . . x | . x . x
        . x . x | . x . x | . x . x | . x . x
        . x . x | . x . x | . x . x | . x . x
        . x . x | . x . x | . x . . | .
        """;

    /// <summary>
    /// The order of the parts matters: a part's place seeds its dice, so inserting one changes the
    /// timing and force of those behind it. The echo of the tune is fixed in seconds and must
    /// follow any change of tempo.
    /// </summary>
    public static readonly Song Song = new Song("MusicHome", 96, 16, swing: 0.57)
        .Add("Tune", 0, 0.3, Tune, (note, _, force) => WithEcho(Mallet(note, 0.55, 0.22 * force)))
        .Add("Second voice", -7, 0.4, SecondVoice, (note, _, _) => Mallet(note, 0.4, 0.1))
        .Add("Bells", -13, 0.8, Bells, (note, _, _) => Bell(note, 0.5))
        .Add("Chords", -12, 0.3, Chords, (notes, _, _) => Strum(notes, note => Mallet(note, 0.12, 0.3)))
        .Add("Pad", -13, 0.3, Harmony, (notes, seconds, _) => Strum(notes, note => Pad(note, seconds)))
        .Add("Bass", -5, 0.05, BassLine, (note, seconds, _) => Bass(note, seconds))
        .Add("Shaker", -18, 0.1, ShakerLine, (_, _, _) => Shaker())
        .Add("Snaps", -13, 0.5, Snaps, (_, _, _) => Snap());

    /// <summary>Repeats the tone three quarters of a beat later, very softly.</summary>
    private static Signal WithEcho(Signal tone) => tone + tone.At(0.469) / 7;
}

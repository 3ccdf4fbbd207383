/*
 * Sets the level music as text for five voices and a drum part, and joins them in a Song of 32
 * bars at 112 beats a minute, about 68.6 seconds. Tune, answer and chords are written out in full,
 * while bass, drums and shaker have 16 bars that Notation.Read plays twice. Variety comes from
 * parts that enter and pause: the chords rest in bars 17 to 20, just where the answer comes in.
 */
using static Vantrel.Content.Sounds.Synth.Instruments;

namespace Vantrel.Content.Sounds.Score;

/// <summary>
/// The music of a level: light and curious.
/// It leaves 1 to 4 kHz nearly free, because the game's effects are heard there.
/// </summary>
public static class MusicLevel
{
    /// <summary>
    /// Rests are written "." throughout, because the mallet rings for its own decay and the player
    /// ignores the length.
    /// </summary>
    private const string Tune = """
        A4 . . C5 . . E5 .   | D5 . C5 . A4 . . .    | G4 . . C5 . . E5 .   | D5 . B4 . D5 . . .
        A4 . . C5 . . E5 .   | F5 . E5 . C5 . . .    | E5 . . D5 . . C5 .   | B4 . . D5 . . . .
        F5 . . F5 . E5 F5 .  | D5 . . B4 . . . .     | E5 . . E5 . D5 E5 .  | C5 . . A4 . . . .
        F5 . . F5 . E5 F5 .  | G5 . . D5 . . . .     | E5 . D5 . B4 . G4 .  | A4 . . . . . . .
        A4 . . C5 . . E5 .   | D5 . C5 . A4 . . .    | G4 . . C5 . D5 E5 .  | D5 . B4 . D5 . . .
        A4 . . C5 . D5 E5 .  | F5 . E5 . C5 . . .    | E5 . G5 E5 . D5 C5 . | B4 . . D5 . . . .
        F5 . . F5 . E5 F5 .  | D5 . . B4 . . . .     | E5 . . E5 . D5 E5 .  | C5 . . A4 . . . .
        F5 . F5 G5 . E5 F5 . | G5 . . D5 . . . .     | E5 . D5 . B4 . G4 .  | A4 . . . . . . .
        """;

    /// <summary>
    /// Silent for 16 bars, then it starts below the tune in the same rhythm. In bar 18 its last two
    /// signs, A4 and C5, fill the rest that the tune leaves.
    /// </summary>
    private const string Answer = """
        . | . | . | .
        . | . | . | .
        . | . | . | .
        . | . | . | .
        E4 . . A4 . . C5 .   | A4 . A4 . F4 . A4 C5  | E4 . . G4 . . C5 .   | B4 . G4 . B4 . G4 B4
        E4 . . A4 . . C5 .   | A4 . C5 . A4 . F4 A4  | C5 . . B4 . . G4 .   | G4 . . B4 . D4 G4 B4
        A4 . . A4 . G4 A4 .  | B4 . . G4 . D4 G4 B4  | G4 . . G4 . . G4 .   | E4 . . C4 . E4 A4 C5
        A4 . . A4 . G4 A4 .  | B4 . . B4 . G4 B4 D5  | G4 . B4 . G4 . E4 .  | E4 . . . . . . .
        """;

    /// <summary>
    /// No bar has a chord on its first beat, which is left to the bass. The two notes of a chord
    /// start 9 milliseconds apart.
    /// </summary>
    private const string Chords = """
        . . C4+E4 . . . C4+E4 . | . . C4+F4 . . . C4+F4 . | . . C4+E4 . . . C4+E4 . | . . B3+D4 . . . B3+D4 .
        . . C4+E4 . . . C4+E4 . | . . C4+F4 . . . C4+F4 . | . . C4+E4 . . . C4+E4 . | . . B3+D4 . . . B3+D4 .
        . . C4+F4 . . C4+F4 . . | . . B3+D4 . . . B3+D4 . | . . B3+E4 . . B3+E4 . . | . . C4+E4 . . . C4+E4 .
        . . C4+F4 . . C4+F4 . . | . . B3+D4 . . . B3+D4 . | . . B3+E4 . . B3+E4 . . | . . C4+E4 . . . . .
        . | . | . | .
        . . C4+E4 . . . C4+E4 . | . . C4+F4 . . . C4+F4 . | . . C4+E4 . . . C4+E4 . | . . B3+D4 . . . B3+D4 .
        . . C4+F4 . . C4+F4 . . | . . B3+D4 . . . B3+D4 . | . . B3+E4 . . B3+E4 . . | . . C4+E4 . . . C4+E4 .
        . . C4+F4 . . C4+F4 . . | . . B3+D4 . . . B3+D4 . | . . B3+E4 . . B3+E4 . . | . . C4+E4 . . . . .
        """;

    /// <summary>
    /// These 16 bars serve bars 17 to 32 as well, so they must fit both halves of the chords. The
    /// count has to divide 32: a 17th bar would make Notation.Read throw.
    /// </summary>
    private const string BassLine = """
        A2 - . . E2 - . .    | F2 - . . C3 - . .     | C3 - . . G2 - . .    | G2 - . . B2 - . .
        A2 - . . E2 - . .    | A2 - . . F2 - . .     | C3 - . . G2 - . .    | G2 - . . D3 - G2 .
        F2 - . . C3 - . .    | G2 - . . D3 - . .     | E2 - . . B2 - . .    | A2 - . . E2 - G2 .
        F2 - . . C3 - . .    | G2 - . . D3 - F2 .    | G2 - . . E2 - . .    | A2 - . . E2 - . .
        """;

    /// <summary>
    /// Bar 8 has 16 signs instead of 8, so each lasts half as long, about 0.13 seconds. Bars may
    /// differ in this way because each is divided by its own number of signs.
    /// </summary>
    private const string HandDrums = """
        L . . . . . H .      | L . . t, . . H .      | L . . . . . H .      | L . . t, . . H t,
        L t, t, H t, t, H t, | L t, t, H t, L H t,   | L t, t, H t, t, H t, | L . t, . t, . H . t, . L . H H, H L,
        L t, t, H t, t, H t, | L t, t, H t, L H t,   | L t, t, H t, t, H t, | L t, t, H t, L H H,
        L t, t, H t, t, H t, | L t, t, H t, L H t,   | L t, t, H t, t, H t, | L . . . . . t, t,
        """;

    /// <summary>
    /// It rests in bars 1 to 8 and, through the repeat, in bars 17 to 24. These rests do not affect
    /// its level, which is measured at the loudest 0.4 seconds.
    /// </summary>
    private const string ShakerLine = """
        . | . | . | .
        . | . | . | .
        x, x x, x x, x x, x  | x, x x, x x, x x, x   | x, x x, x x, x x, x  | x, x x, x x, x x, x
        x, x x, x x, x x, x  | x, x x, x x, x x, x   | x, x x, x x, x x, x  | x, . . . . . . .
        """;

    /// <summary>
    /// Force works twice in the tune: it raises the overtone here, and Song scales the whole note
    /// by it. The drum signs arrive without their comma, so "t," is read as "t" and, like any sign
    /// other than L and H, becomes a clap. The high passes on shaker and clap keep their noise
    /// above the range left to the effects.
    /// </summary>
    public static readonly Song Song = new Song("MusicLevel", 112, 32, swing: 0.53)
        .Add("Tune", 0, 0.25, Tune, (note, _, force) => Mallet(note, 0.2, 0.13 * force) + Clap(7000, 0.003) / 2)
        .Add("Answer", -5, 0.35, Answer, (note, _, _) => Mallet(note, 0.3, 0.04))
        .Add("Chords", -11, 0.2, Chords, (notes, _, _) => Strum(notes, note => Mallet(note, 0.08, 0.1)))
        .Add("Bass", -6, 0.05, BassLine, (note, seconds, _) => Bass(note, seconds))
        .Add("Shaker", -20, 0.1, ShakerLine, (_, _, _) => Shaker(9000).HighPass(5000))
        .Add("Hand drums", -10, 0.2, HandDrums, (sign, _, _) => sign switch
        {
            "L" => Drum("A2", 0.16),
            "H" => Drum("E3", 0.1),
            _ => Clap(6500, 0.008).HighPass(4500)
        });
}

/*
 * Describes the sounds of play in a level, from taps and merges to the closing fanfare. The table
 * names each clip with its length, loudness and signal function, and the methods below compose the
 * longer ones from rows of notes and filtered noise. GoldBurst and GoldCoinCollect are public
 * because HomeSounds builds on them.
 */
using Vantrel.Content.Sounds.Synth;
using static Vantrel.Content.Sounds.Recipes.SoundRecipe;
using static Vantrel.Content.Sounds.Synth.Instruments;
using static Vantrel.Content.Sounds.Synth.Wave;

namespace Vantrel.Content.Sounds.Recipes;

/// <summary>What is heard in a level from its start to its end.</summary>
public static class LevelSounds
{
    public static readonly SoundRecipe[] All =
    [
        new("Boo", 0.08, Click, () => Pop(420, 300) + Noise(0.003).LowPass(1500)),
        new("ClickModel", 0.05, Click, () => Mallet("A5", 0.02) + Noise(0.003).HighPass(3000) / 4),
        new("Combo", 0.3, Effect, () => Bell("C5") + Mallet("C6") / 3),
        new("TimeStar", 0.12, Small, () => Bell("C6", 0.06)),
        new("GoldBurst", 0.35, Effect, GoldBurst),
        new("GoldCoinCollect", 0.95, Reward, GoldCoinCollect),
        new("item-claim", 0.25, Effect, () => Mallet("E5", 0.12) + Mallet("A5", 0.12).At(0.07)),
        new("GameOver", 1.2, Reward, GameOver),
        new("Victory", 2.0, Fanfare, Victory),
        new("ChestPop", 0.5, Reward, () => Pop(180, 620, 0.08) + Row("C6 E6 G6 A6", 0.05, note => Bell(note, 0.15)).At(0.05).Room(0.3) / 2),
    ];

    public static Signal GoldBurst()
    {
        var dice = new Dice();
        // Spreads seven bells over about 0.17 seconds; the random delay of up to 0.02 keeps them
        // from sounding mechanical.
        var bells = Many(7, index => Bell(dice.Pick(["C7", "D7", "E7", "G7", "A7"]), 0.06).At(0.2 * index / 7 + dice.Between(0, 0.02)));
        return bells + Air(1000, 4000, 0.3) / 2;
    }

    public static Signal GoldCoinCollect() => Row("G5 A5 C6 D6 E6 G6", 0.13, note => Bell(note)).At(0.02).Room(0.15);

    private static Signal GameOver()
    {
        // The pitch holds for 0.1 seconds and then sinks.
        var sigh = Brass("A4", 0.6, time => -Rise(time - 0.1, 0.5));
        return (Brass("C5", 0.33) + sigh.At(0.37)).LowPass(Glide(1800, 300, 1.1)).Room(0.2);
    }

    private static Signal Victory()
    {
        var call = Row("G4 G4 C5", 0.12, note => Brass(note, 0.08));
        // A step of 0 starts all four notes together, as a chord.
        var chord = Row("C4 C5 E5 G5", 0, note => Brass(note, 1.25)).Shape(time => 0.8 + 0.2 * Rise(time, 1.2));
        var cymbal = Noise(1.6).HighPass(5000).Shape(time => Rise(time, 0.004) * Decay(time, 0.7));
        var glitter = Row("C6 E6 G6 C7", 0.08, note => Bell(note, 0.3)).At(0.1);
        // The call's three notes take 3 * 0.12 = 0.36 seconds, so the chord lands exactly on the
        // next beat.
        return (call + (chord / 2 + Thud() / 2 + cymbal / 8 + glitter / 6).At(0.36)).Room(0.25);
    }
}

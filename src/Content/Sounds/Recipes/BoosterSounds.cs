/*
 * Describes how the booster sounds are synthesised. The table pairs a clip name with its length in
 * seconds, its loudness and a function that returns the signal; short sounds are written in place,
 * longer ones as methods below. Those methods layer tones and noise, place the layers with At, and
 * shape their loudness over time. Sounds with chance in them create their own Dice, so they share
 * no state with one another. HomeSounds reuses Shimmer and SymbolsAppear, so a change to either is
 * heard there too.
 */
using Vantrel.Content.Sounds.Synth;
using Vantrel.Game.Core.Audio;
using static Vantrel.Content.Sounds.Recipes.SoundRecipe;
using static Vantrel.Content.Sounds.Synth.Instruments;
using static Vantrel.Content.Sounds.Synth.Wave;

namespace Vantrel.Content.Sounds.Recipes;

/// <summary>Boosters, props, magic tiles and the slot machine.</summary>
public static class BoosterSounds
{
    /// <summary>Until the last of the slot machine's reels stands. Their ticks slow down towards that moment.</summary>
    public const float ReelSeconds = 0.9f;

    /// <summary>
    /// The length has to cover the last note and its ring: ClockRing strikes eight times, the last
    /// at 7 / 14.0 = 0.5 of its 0.6 seconds. The divisor is a double because whole numbers would
    /// put all eight strikes at 0. The three "Balls" sounds play one chord from a different
    /// starting note, which makes them siblings.
    /// </summary>
    public static readonly SoundRecipe[] All =
    [
        new("Swish", 0.35, Small, () => Air(500, 3500, 0.35, peak: 0.33)),
        new("Shimmer", 0.7, Small, Shimmer),

        // The slot machine opens nearly every level, and its hits come in quick rows, so each is softer than its kind.
        new("MachineIn", 0.5, Effect - 3, () => Air(300, 1200, 0.1, peak: 0.7) + (Thud() + Mallet("C4", 0.06)).At(0.07)),
        new("ReelTurn", ReelSeconds, Small, ReelTurn) { Type = AudioType.BackGroundSound },
        new("ReelStop", 0.2, Effect - 3, () => Thud() / 2 + Mallet("G4", 0.1)),
        new("SymbolHit", 0.2, Effect - 3, () => Thud() / 2 + Bell("E6", 0.1) / 2),
        new("SymbolsAppear", 0.8, Reward, SymbolsAppear),
        new("SaucerHum", 1.2, Effect, SaucerHum),
        new("SaucerBeam", 1.0, Effect, SaucerBeam),
        new("ClockTick", 0.9, Small, () => Row("A5 E5 A5 E5", 0.2, note => Mallet(note, 0.02)).At(0.1)),
        new("ClockRing", 0.6, Effect, () => Many(8, index => Bell(1760, 0.08).At(index / 14.0))),
        new("HatIn", 0.3, Effect, () => Pop(160, 90, 0.12).Drive(3) + Air(400, 200, 0.25, peak: 0.2)),
        new("HatOut", 0.4, Effect, () => Pop(150, 700, 0.08) + Air(600, 3000, 0.35, peak: 0.3) / 3),
        new("BallsGreen", 0.3, Effect, () => Row("C4 E4 G4", 0.04, note => Mallet(note, 0.12))),
        new("BallsBlue", 0.3, Effect, () => Row("E4 G4 C5", 0.04, note => Mallet(note, 0.12))),
        new("BallsPurple", 0.3, Effect, () => Row("G4 C5 E5", 0.04, note => Mallet(note, 0.12))),
        new("Thunder", 1.2, Reward, Thunder),
        new("FireBurn", 2.0, Small, FireBurn),

        // Up to nine fireballs fall within two seconds, so each is softer than its kind.
        new("FireFall", 0.4, Small - 2, () => Air(2500, 500, 0.4, peak: 0.7)),
        new("FireBoom", 1.0, Effect - 2, FireBoom),
        new("IceHit", 0.8, Effect, IceHit),
        new("Wind", 2.0, Effect, Wind),
        new("BroomIn", 0.3, Small, () => Air(2000, 5000, 0.06) + Air(2000, 5000, 0.06).At(0.14)),
        new("Shuffle", 1.3, Effect, Shuffle),
        new("SlotOpen", 0.5, Reward, () => Pop(300, 600) + Row("C5 E5 G5", 0.07, note => Mallet(note)).At(0.03).Room(0.15)),
    ];

    public static Signal Shimmer()
    {
        var notes = "C6 D6 E6 G6 A6 C7 D7 E7 G7 A7 C8 G7 A7 C8";
        // The run fades as it climbs: the last of its 14 notes starts at 13 * 0.035 = 0.455
        // seconds, where the factor is about 0.73.
        return Row(notes, 0.035, note => Bell(note, 0.12)).Shape(time => 1 - 0.6 * time);
    }

    public static Signal SymbolsAppear() => Row("C5 E5 G5 C6", 0.06, note => Bell(note, 0.4)).Room(0.2);

    private static Signal ReelTurn()
    {
        var ticks = new List<Signal>();
        // The rate falls from 24 ticks a second towards 6, so the gaps grow from 0.042 seconds at
        // the start to 0.067 halfway. Stopping 0.05 seconds early leaves room for the last tick to
        // sound, and keeps the divisor above 7.
        for (var time = 0.0; time < ReelSeconds - 0.05; time += 1 / (24 - 18 * time / ReelSeconds))
            ticks.Add((Mallet(1200, 0.01) + Clap(3000, 0.002) / 2).At(time));
        return Signal.Sum(ticks);
    }

    private static Signal SaucerHum() => Signal.Of(1.2, time =>
    {
        var vibrato = 0.25 * Sine(6 * time);
        // The voices at 220 and 223 beat against each other three times a second. The octave takes
        // twice the vibrato, so that it bends by the same interval as the voice below it.
        var hum = Triangle(220 * time + vibrato) + Sine(223 * time + vibrato) + Sine(440 * time + 2 * vibrato) / 3;
        return hum * Swell(time, 1.2, 0.6);
    });

    /// <summary>
    /// The pitch rises for 0.9 of the one second, while the loudness wavers 14 times a second
    /// between 0.4 and 1 of the swell.
    /// </summary>
    private static Signal SaucerBeam() =>
        Sweep(1, Glide(330, 880, 0.9), Triangle).Shape(time => Swell(time, 1) * (0.7 + 0.3 * Sine(14 * time)));

    private static Signal Thunder()
    {
        // The filter closes while the noise decays, so the crack starts bright and ends dull. The
        // rumble carries the sound on to its full 1.2 seconds.
        var crack = Noise(0.5).LowPass(Glide(8000, 500, 0.4)).Shape(time => Decay(time, 0.15));
        return (crack + Rumble(1.2, 260, 0.9) + Thud() / 2).Drive(1.5);
    }

    private static Signal FireBurn()
    {
        var dice = new Dice(5);
        // The last crackle may start at 1.85, so it can still sound within the two seconds.
        var crackle = Many(45, _ => Clap(dice.Between(800, 3500)).At(dice.Between(0.05, 1.85)) * dice.Between(0.05, 0.5));
        return Rumble(2, 900, 4).HighPass(200).Shape(time => Swell(time, 2)) + crackle;
    }

    private static Signal FireBoom()
    {
        var flash = Noise(0.6).LowPass(Glide(3000, 150, 0.4)).Shape(time => Decay(time, 0.3));
        // Drive works on the sum, so the layers distort together as one blast.
        return (flash * 2 + Rumble(1, 400, 0.7) + Thud(90, 35) / 2).Drive(1.5);
    }

    private static Signal IceHit()
    {
        // Glass and crackle draw from the same Dice, so changing the draws of one can alter the
        // other.
        var dice = new Dice(3);
        var glass = Many(8, _ => Bell(dice.Between(2000, 6000), 0.25).At(dice.Between(0, 0.1)));
        var crackle = Many(20, _ => Clap(dice.Between(3000, 8000), 0.002).At(dice.Between(0.02, 0.5)) * dice.Between(0.3, 2));
        return glass + crackle;
    }

    /// <summary>The pile hops, and a moment later it lands toy by toy.</summary>
    private static Signal Shuffle()
    {
        var dice = new Dice(13);
        // The air ends at 0.45 and the first toy can land at 0.74; that silence is the time in the
        // air. Landings stop by 1.05, which leaves a quarter of a second to ring out.
        return Air(400, 1500, 0.45, peak: 0.3) + Many(32, _ => Knock(dice).At(dice.Between(0.74, 1.05)) * dice.Between(0.3, 1));
    }

    /// <summary>
    /// The second glide gets time - 1 because it counts from its own start. Both glides meet at
    /// 1400, so the filter doesn't jump at one second.
    /// </summary>
    private static Signal Wind() => Noise(2)
        .BandPass(time => time < 1 ? Glide(400, 1400, 1)(time) : Glide(1400, 500, 1)(time - 1), 3)
        .Shape(time => Swell(time, 2) * (0.8 + 0.2 * Sine(3 * time)));
}

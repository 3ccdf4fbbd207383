/*
 * Describes the sounds of rewards and of the home screens' events in the same table form as the
 * other recipes. Several are built on finished signals from LevelSounds and BoosterSounds, moved
 * behind an opening noise with At. Changing those shared signals therefore changes these sounds as
 * well, and a longer one may outlast the length given here.
 */
using Vantrel.Content.Sounds.Synth;
using static Vantrel.Content.Sounds.Recipes.SoundRecipe;
using static Vantrel.Content.Sounds.Synth.Instruments;
using static Vantrel.Content.Sounds.Synth.Wave;

namespace Vantrel.Content.Sounds.Recipes;

/// <summary>Chests, packs, the race and the piggy bank.</summary>
public static class HomeSounds
{
    public static readonly SoundRecipe[] All =
    [
        new("box_sound", 0.95, Reward, LevelSounds.GoldCoinCollect),
        new("ChestReward", 0.4, Reward, () => Mallet("G5", 0.15) + Mallet("C6").At(0.06) + Bell("C7").At(0.06) / 5),
        new("ChestShake", 0.5, Effect, ChestShake),
        new("ChestOpen", 0.9, Reward, ChestOpen),
        new("PackOpen", 0.9, Reward, PackOpen),
        new("Landing", 0.25, Effect, () => (Thud() / 2 + Mallet(150, 0.08)).Drive(2)),
        new("OwlMoving", 0.5, Small, OwlMoving),
        new("Cheer", 1.8, Reward, Cheer),
        new("MagicRaceReward", 1.0, Reward, MagicRaceReward),
        new("PigBreak", 0.7, Reward, PigBreak),
    ];

    private static Signal ChestShake()
    {
        var dice = new Dice(7);
        // Six knocks 0.07 apart, the last at 0.35 of the 0.5 seconds.
        return Many(6, index => Knock(dice).At(0.07 * index) * dice.Between(0.7, 1));
    }

    private static Signal ChestOpen()
    {
        var creak = Saws(0.35, Glide(90, 140, 0.35), 0).BandPass(700)
            .Shape(time => Swell(time, 0.35) * (0.6 + 0.4 * Sine(12 * time)));
        // The chime enters 0.1 seconds before the creak ends, so the two overlap.
        return creak * 4 + BoosterSounds.SymbolsAppear().At(0.25);
    }

    private static Signal PackOpen()
    {
        var rip = Noise(0.08).HighPass(2000).Shape(time => Swell(time, 0.08, 0.3)) / 3;
        // One tear is used three times. At 0.08 seconds each, they end at 0.25, just as the pop
        // begins.
        return rip + rip.At(0.09) + rip.At(0.17) + Pop(200, 700, 0.08).At(0.25) + BoosterSounds.Shimmer().At(0.27) / 3;
    }

    private static Signal OwlMoving() =>
        Noise(0.5).BandPass(900).Shape(time => Swell(time, 0.5) * (0.5 + 0.5 * Sine(18 * time)))
        + (Hoot(420, 360, 0.2).At(0.05) + Hoot(420, 360, 0.2).At(0.25)) / 3;

    private static Signal Cheer()
    {
        var dice = new Dice(11);
        var voices = Many(12, _ =>
        {
            // Drawn once per voice, outside the pitch function; inside it, they would be drawn
            // again whenever the pitch is asked for.
            var hertz = dice.Between(180, 420);
            var lift = dice.Between(0.1, 0.35);
            var speed = dice.Between(4, 7);
            // A voice lasts 1.4 seconds and starts by 0.35, so it ends by 1.75 of the 1.8.
            return Saws(1.4, time => hertz * (1 + lift * Swell(time, 1.4, 0.3) + 0.015 * Sine(speed * time)), 0)
                .Shape(time => Swell(time, 1.4, 0.3)).At(dice.Between(0, 0.35));
        });
        var crowd = (voices + Noise(1.8).Shape(time => Swell(time, 1.8, 0.4))) / 4;
        var hands = Many(45, _ => Clap(dice.Between(900, 2200)).At(dice.Between(0.2, 1.65)) * dice.Between(0.1, 0.4));
        return crowd.BandPass(700) + crowd.BandPass(1100) + hands;
    }

    /// <summary>
    /// The long note at 0.3 keeps the row's step of 0.1.
    /// </summary>
    private static Signal MagicRaceReward() =>
        (Row("G4 C5 E5", 0.1, note => Brass(note, 0.06)) + Brass("G5", 0.5).At(0.3)).Room(0.25);

    private static Signal PigBreak()
    {
        // The glide is read by index instead of seconds, so the shards fall in pitch from 5000
        // towards 2000.
        var glass = Many(10, index => Bell(Glide(5000, 2000, 10)(index), 0.08).At(0.035 * index));
        return (Noise(0.02) + glass) / 2 + LevelSounds.GoldBurst().At(0.15);
    }
}

/*
 * Listens to the synthesized sounds by their numbers: peaks, loudness, the seam of the looped
 * music and how much of a busy mix goes over the mixer's knee. Effects and songs are found by name
 * in the catalog and rendered to samples, which the tests measure directly. The notation of songs
 * and the cache that keeps rendered samples on disk are tested here too; the cache tests need a
 * headless host for its data folder and log.
 */
using Vantrel.Content.Sounds;
using Vantrel.Content.Sounds.Score;
using Vantrel.Content.Sounds.Synth;

namespace Vantrel.Game.Tests.Content;

public sealed class SoundTests
{
    private const float EffectVolume = 0.8f, MusicVolume = 0.4f, MixerKnee = 0.8f;

    private static float[] Cook(string name) => SoundCatalog.Effects.Single(effect => effect.Name == name).Cook();

    [Fact]
    public void Every_effect_is_heard_and_begins_and_ends_in_silence() => Assert.All(SoundCatalog.Effects, effect =>
    {
        var samples = effect.Cook();
        Assert.Equal((0, 0), (samples[0], samples[^1]));
        // The peak has to reach 0.05 to count as heard and must stay below the full scale of 1.
        Assert.InRange(samples.Max(Math.Abs), 0.05, 0.892);
    });

    [Fact]
    public void A_merge_is_louder_than_a_tap_and_the_victory_louder_than_both()
    {
        string[] rising = ["ClickModel", "Combo", "Victory"];
        Assert.Equal(rising, rising.OrderBy(name => Loudness.Of(Cook(name))));
    }

    [Fact]
    public void A_note_of_a_song_is_held_through_the_dashes_behind_it() =>
        Assert.Equal([new("A2", Start: 0, Length: 0.5, Force: 1), new("C5", 0.75, 0.25, 0.6)], Notation.Read("A2 - . C5,", bars: 1));

    [Theory]
    [InlineData("MusicHome")]
    [InlineData("MusicLevel")]
    public void The_music_has_no_click_at_its_seam_and_leaves_room_for_merges_and_stars(string name)
    {
        var music = SoundCatalog.Music.Single(song => song.Name == name).Mix();
        var usualStep = music.Zip(music.Skip(1), (sample, next) => Math.Abs(next - sample)).Average();
        // When the song repeats, its last sample is followed by its first, so that step may be at
        // most twice the average step between neighbours.
        Assert.InRange(Math.Abs(music[0] - music[^1]), 0, 2 * usualStep);

        // The mixer eases whatever lies above its knee, which nobody hears as long as that is rare.
        var mix = MixFastFinish().Zip(music, (effects, song) => EffectVolume * effects + MusicVolume * song).ToArray();
        Assert.InRange(mix.Count(sample => Math.Abs(sample) > MixerKnee), 0, mix.Length / 1000);
    }

    /// <summary>Eight taps a second, every third one a merge, with the victory's stars and trumpets on top.</summary>
    private static float[] MixFastFinish()
    {
        // The last tap starts at 2.875 seconds, and the rest of the six is room for sounds to
        // fade. A sound that ran past the end would fail with an index error.
        var mix = new float[6 * SoundClip.SampleRate];
        Add("ClickModel", times: 24, every: 0.125, _ => 1);
        Add("Combo", times: 8, every: 0.375, step => 1 + step / 7.0);
        // The pitch climbs over two octaves, from 0.5 at step 0 to 2 at step 14.
        Add("TimeStar", times: 15, every: 0.133333, step => Math.Pow(2, step / 7.0 - 1));
        Add("Victory", times: 1, every: 0, _ => 1);
        return mix;

        void Add(string name, int times, double every, Func<int, double> pitch)
        {
            var samples = Cook(name);
            for (var play = 0; play < times; play++)
            {
                var start = (int)(play * every * SoundClip.SampleRate);
                // Pitch is a reading speed: at 2 every second sample is taken and the sound lasts
                // half as long, at 0.5 each sample is used twice.
                for (var index = 0; index * pitch(play) < samples.Length; index++)
                    mix[start + index] += samples[(int)(index * pitch(play))];
            }
        }
    }

    [Fact]
    public void Kept_samples_are_used_again_unless_their_file_is_damaged()
    {
        using var host = Host.Headless();
        var folder = Path.Combine(host.DataDirectory, "Cache");
        var cache = new SoundCache(folder);
        cache.Get("Ding", () => [1, -2, 3]);
        Assert.Equal([1, -2, 3], cache.Get("Ding", () => [9]));
        var file = Directory.GetFiles(folder).Single();
        // Cutting off the last two bytes leaves a file that exists but is incomplete. The cache
        // must notice that and ask the factory again, which now gives 9.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^2]);
        Assert.Equal([9], cache.Get("Ding", () => [9]));
    }

    [Fact]
    public void A_cache_that_cannot_be_written_is_no_error()
    {
        using var host = Host.Headless();
        File.WriteAllText(Files.PathOf("Cache"), "A file stands where the folder should be.");

        // The folder cannot be created where a file stands, so the result has to come straight
        // from the factory, without an error in the log.
        Assert.Equal([9], new SoundCache(Files.PathOf("Cache")).Get("Ding", () => [9]));
        Assert.Empty(Log.Errors);
    }
}

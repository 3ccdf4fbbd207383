/*
 * Checks what Sounder starts, mutes and gives back, by reading the playbacks that a silent audio
 * device has collected. The constructor runs the game once before a test plays anything. Rows of
 * sounds unfold over game time, so their tests run frames before they count.
 */
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Switches;
using Vantrel.Playtest;

namespace Vantrel.Game.Tests.Core;

public sealed class SounderTests : IDisposable
{
    private readonly Playthrough _game = Playthrough.Start(new() { FirstScene = null });

    public SounderTests() => _game.Run();

    private static IReadOnlyList<SilentPlayback> Started => (Devices.Find<IAudio>() as SilentAudio)?.Started ?? [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Sound_stays_off_after_a_restart_and_the_music_asked_for_meanwhile_starts_when_it_is_switched_on()
    {
        UIPreferences.MusicEnable = false;
        _game.Restart();
        _game.Run();
        // With MusicEnable off, effects are silent too. Boo is dropped, while the request for
        // music is kept and starts with the switch, so the list then holds a single entry.
        Sounder.Play("Boo");
        Sounder.Play("MusicHome");
        Assert.Empty(Started);

        UIPreferences.MusicEnable = true;

        Assert.True(Assert.Single(Started) is { Clip.Name: "MusicHome", Loop: true, Gain: > 0 });
        Sounder.Play("Boo");
        Assert.True(Started[0].Gain < Started[1].Gain, "The music is as loud as the effects.");
    }

    [Fact]
    public void Music_that_is_playing_is_muted_and_goes_on_without_starting_over()
    {
        Sounder.Play("MusicHome");

        UIPreferences.MusicEnable = false;
        Assert.Equal(0, Started[0].Gain);
        UIPreferences.MusicEnable = true;

        // A single entry means that the muted playback was turned up again and no second one was
        // started.
        Assert.True(Assert.Single(Started) is { IsOver: false, Gain: > 0 });
    }

    [Fact]
    public void Stopped_music_does_not_come_back_with_the_switch()
    {
        UIPreferences.MusicEnable = false;
        Sounder.Play("MusicHome");
        // Stop also discards the request that was waiting for the switch.
        Sounder.Instance.Stop(AudioType.BackGroundMusic);

        UIPreferences.MusicEnable = true;

        Assert.Empty(Started);
    }

    [Fact]
    public void Unknown_names_play_nothing()
    {
        Sounder.Play("NoSuchSound");
        Sounder.PlayAudioGroup("NoSuchGroup", 1);
        _game.Run();

        Assert.Empty(Started);
    }

    [Fact]
    public void A_short_row_is_spread_over_the_second_pitch_curve()
    {
        Sounder.Instance.RepeatPlay(Row(), 3);
        _game.Run(1);

        // PitchCurve2 gives t + 1 over 0 to 12. Three sounds read it at 0, 4 and 8, hence 1, 5 and
        // 9; two intervals of 0.2 seconds put the third 0.4 after the first.
        Assert.Equal([1f, 5f, 9f], Started.Select(sound => MathF.Round(sound.Pitch, 3)));
        Assert.Equal(0.4, Started[2].StartedAt - Started[0].StartedAt, tolerance: 0.02);
    }

    [Fact]
    public void A_row_is_heard_to_its_end_after_a_long_frame()
    {
        Sounder.Instance.RepeatPlay(Row(), 5);
        // This one frame passes over the second start at 0.2 seconds; a sound that falls due
        // inside it must still be heard whole.
        _game.RunOneFrame(0.35);
        _game.Run(2);

        Assert.Equal(5, Started.Count(sound => sound.Position >= sound.Clip.Length));
        Assert.Equal(5, ((Sounder)Sounder.Instance).AudioSourcePool.Count);
    }

    [Fact]
    public void A_cancelled_row_falls_silent_and_gives_its_sources_back()
    {
        using var cancellation = new CancellationTokenSource();
        Sounder.Instance.RepeatPlay(Row(), 5, cancellation.Token);
        _game.Run(0.3);

        cancellation.Cancel();
        _game.Run(2);

        // The starts at 0 and 0.2 seconds came before the cancellation at 0.3, the one at 0.4 did
        // not.
        Assert.Equal(2, Started.Count);
        Assert.Equal(5, ((Sounder)Sounder.Instance).AudioSourcePool.Count);
    }

    private static AudioGroup Row() => new()
    {
        Name = "Row",
        AudioClips = [new SoundClip("Tick", 0.1f, () => [])],
        IndexCurve = Curve.Constant(0),
        IntervalCurve = Curve.Constant(0.2f),
        PitchCurve2 = Curve.Linear(0, 1, 12, 13),
    };
}

/*
 * Plays clips through Mixer on a headless Host and checks what reached the audio device, which
 * keeps its starts in Started. Tests move time with Step, so delays and clip ends fall at known
 * moments. The constructor installs the recording device; two tests install a nested IAudio over
 * it before they play anything, one to hold back readiness and one to fail on start.
 */
namespace Vantrel.Engine.Tests.Motion;

public sealed class MixerTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly SilentAudio _device = new();
    /// <summary>
    /// The clip lasts one second, which the suspension test counts on. The last argument throws if
    /// it is ever invoked.
    /// </summary>
    private readonly SoundClip _clip = new("Ding", 1, () => throw new InvalidOperationException("Nobody listens."));

    public MixerTests() => Devices.Install<IAudio>(_device);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_clip_started_twice_in_one_frame_sounds_once_but_delayed_starts_all_sound()
    {
        Mixer.Play(_clip, SoundType.SoundEffect);
        Mixer.Play(_clip, SoundType.SoundEffect);
        Mixer.Play(_clip, SoundType.SoundEffect, pitch: 2, delay: 0.2f);
        // Stopped while it still waits out its delay, so it must not show up in Started.
        Mixer.Play(_clip, SoundType.SoundEffect, delay: 0.3f).Stop();
        _host.Step(0.5);
        Assert.Equal([(1f, 0.0), (2f, 0.2)], _device.Started.Select(sound => (sound.Pitch, Math.Round(sound.StartedAt, 2))));
    }

    [Theory]
    [InlineData(0.13)]
    [InlineData(0.2)]
    public void A_clip_started_again_before_its_samples_are_ready_sounds_once(double readyAt)
    {
        // Both values lie after the second Play at 0.1 s, so that call meets a start that is still
        // pending and has to merge with it.
        Devices.Install<IAudio>(new LateAudio(_device, readyAt));
        Mixer.Play(_clip, SoundType.SoundEffect);
        _host.Step(0.1);
        Mixer.Play(_clip, SoundType.SoundEffect);
        _host.Step(0.5);
        Assert.Single(_device.Started);
    }

    private sealed class LateAudio(IAudio device, double readyAt) : IAudio
    {
        public bool Prepare(SoundClip clip) => Clock.RealTime >= readyAt;

        public IPlayback Start(SoundClip clip, float gain, float pitch, bool loop) => device.Start(clip, gain, pitch, loop);
    }

    [Fact]
    public void Voices_follow_their_own_group_and_wait_out_a_suspension()
    {
        var voice = Mixer.Play(_clip, SoundType.BackGroundMusic, volume: 0.5f);
        Mixer.SetLevel(SoundType.BackGroundMusic, -20);
        Mixer.SetLevel(SoundType.SoundEffect, 20);
        // -20 dB is a factor of 0.1, so 0.5 becomes 0.05; the +20 of the other group must not
        // enter.
        Assert.Equal(0.05, _device.Started[0].Gain, 0.0001);
        using (Clock.Suspend())
            _host.Step(3);
        Assert.True(_device.Started[0].Paused);
        // The voice is 0.9 s into its one second only if the 3 suspended seconds do not count; the
        // next 0.2 s pass its end.
        _host.Step(0.9);
        Assert.True(voice.IsPlaying);
        _host.Step(0.2);
        Assert.True(_device.Started[0].IsOver);
    }

    [Fact]
    public void A_sound_that_the_device_refuses_to_start_is_left_out()
    {
        Devices.Install<IAudio>(new BrokenAudio());
        var voices = new[] { Mixer.Play(_clip, SoundType.SoundEffect), Mixer.Play(_clip, SoundType.SoundEffect, delay: 0.1f) };
        _host.Step(1);
        Assert.DoesNotContain(voices, voice => voice.IsPlaying);
        // One error comes from the immediate start and one from the delayed start.
        Assert.Equal(2, Log.Errors.Length);
    }

    private sealed class BrokenAudio : IAudio
    {
        public bool Prepare(SoundClip clip) => true;

        public IPlayback Start(SoundClip clip, float gain, float pitch, bool loop) => throw new IOException("The device is gone.");
    }
}

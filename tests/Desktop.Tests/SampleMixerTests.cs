/*
 * Fills buffers from a SampleMixer and checks the samples by number, with no sound device
 * involved.
 */
using Vantrel.Desktop.Sound;

namespace Vantrel.Desktop.Tests;

public sealed class SampleMixerTests
{
    private static readonly short[] _ramp = [0, 1000, 2000, 3000];

    private readonly SampleMixer _mixer = new();

    [Theory]
    [InlineData(1, false, new[] { 0, 1000, 2000, 3000, 0, 0 })]
    [InlineData(1, true, new[] { 0, 1000, 2000, 3000, 0, 1000 })]
    [InlineData(1.5f, true, new[] { 0, 1500, 3000, 500, 2000, 1500 })]
    public void A_clip_plays_at_its_pitch_and_loops_without_a_gap(float pitch, bool loop, int[] expected)
    {
        // At pitch 1.5 the places read are 0, 1.5, 3, 4.5, 6 and 7.5. In a loop of four the last
        // is 3.5, halfway between 3000 and the first sample 0, hence 1500.
        var playback = _mixer.Start(_ramp, gain: 1, pitch, loop);

        Assert.Equal(expected, Next(expected.Length).Select(sample => (int)MathF.Round(sample * short.MaxValue)));
        Assert.Equal(loop, playback.Continue(0));
    }

    [Fact]
    public void A_paused_clip_keeps_its_place_and_a_stopped_one_ends()
    {
        var playback = _mixer.Start([.. Enumerable.Repeat<short>(10_000, 2000)], gain: 0.5f, pitch: 1, loop: false);
        playback.Paused = true;
        // The 5000 samples outlast the clip's 2000, so a pause that let it run on would leave
        // nothing to hear afterwards.
        Assert.Equal(0, Next(5000)[^1]);
        playback.Paused = false;
        Assert.Equal(0.5f * 10_000 / short.MaxValue, Next(500)[^1], 0.001f);
        playback.Dispose();
        // About 1500 samples were still to come, so this silence is due to Dispose.
        Assert.Equal(0, Next(500)[^1]);
        Assert.False(playback.Continue(0));
    }

    [Fact]
    public void Loud_sums_are_bent_and_not_cut_off()
    {
        _mixer.Start([16_000, 18_000, 20_000], gain: 1, pitch: 1, loop: false);
        _mixer.Start([17_000, 18_000, 20_000], gain: 1, pitch: 1, loop: false);

        // The sums 33000, 36000 and 40000 all exceed 32767. Cut off, they would be equal, so
        // rising values below 1 prove the bend.
        Assert.True(Next(3) is [var first, var second, var third] && first < second && second < third && third < 1);
    }

    private float[] Next(int count)
    {
        var samples = new float[count];
        _mixer.Fill(samples);
        return samples;
    }
}

namespace Vantrel.Desktop.Sound;

/// <summary>Adds up all that plays. Voices are started on the main thread; the sound card's thread calls <see cref="Fill"/>.</summary>
public sealed class SampleMixer
{
    /// <summary>Above this loudness a mixed sample is eased towards 1 instead of being cut off there.</summary>
    private const float Knee = 0.8f;

    /// <summary>The gain moves by at most this much a sample, because a sudden change, pause or stop would click.</summary>
    private const float GainStepPerSample = 1 / (0.005f * SoundClip.SampleRate);

    private readonly List<Playback> _playing = [];

    public IPlayback Start(short[] samples, float gain, float pitch, bool loop)
    {
        var playback = new Playback(samples, gain, pitch, loop);
        lock (_playing)
            _playing.Add(playback);
        return playback;
    }

    public void Fill(Span<float> output)
    {
        output.Clear();
        lock (_playing)
        {
            foreach (var playback in _playing)
                playback.AddTo(output);
            _playing.RemoveAll(static playback => playback.HasEnded);
        }
        foreach (ref var sample in output)
        {
            if (MathF.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((MathF.Abs(sample) - Knee) / (1 - Knee)), sample);
        }
    }

    /// <summary>Lets the sounds run on unheard while there is no device, so that an old effect does not resume when one is found.</summary>
    public void Skip(TimeSpan time)
    {
        Span<float> unheard = stackalloc float[SoundClip.SampleRate / 100];
        for (var left = time.TotalSeconds * SoundClip.SampleRate; left > 0; left -= unheard.Length)
            Fill(unheard);
    }

    private sealed class Playback(short[] samples, float gain, float pitch, bool loop) : IPlayback
    {
        private double _position;
        private float _heardGain = gain;
        private bool _isStopped;

        public float Gain { private get; set; } = gain;
        public bool Paused { private get; set; }
        public bool HasEnded { get; private set; } = samples.Length == 0 || !(pitch > 0);

        public void AddTo(Span<float> output)
        {
            var isHeld = Paused || _isStopped;
            var wantedGain = isHeld ? 0 : Gain;
            for (var i = 0; i < output.Length && !HasEnded && !(isHeld && _heardGain == 0); i++)
            {
                _heardGain += Math.Clamp(wantedGain - _heardGain, -GainStepPerSample, GainStepPerSample);
                output[i] += NextSample() * _heardGain;
            }
            HasEnded |= _isStopped && _heardGain == 0;
        }

        private float NextSample()
        {
            var index = (int)_position;
            float following = index + 1 < samples.Length ? samples[index + 1] : loop ? samples[0] : 0;
            var sample = float.Lerp(samples[index], following, (float)(_position - index)) / short.MaxValue;
            _position += pitch;
            if (_position >= samples.Length)
            {
                _position %= samples.Length;
                HasEnded = !loop;
            }
            return sample;
        }

        public bool Continue(float seconds) => !HasEnded;

        public void Dispose() => _isStopped = true;
    }
}

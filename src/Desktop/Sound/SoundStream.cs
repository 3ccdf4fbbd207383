using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using Vantrel.Desktop.Windowing;
using static SDL.SDL3;

namespace Vantrel.Desktop.Sound;

/// <summary>One connection to the system's usual sound device, which draws its samples from a mixer. Opening and closing may hang.</summary>
internal sealed unsafe class SoundStream : IDisposable
{
    private const int SamplesAtOnce = 1024;

    /// <summary>The one channel sounds from two speakers, so each takes half of its power.</summary>
    private const float GainOfASpeaker = 0.7f;

    private readonly SDL_AudioStream* _stream;
    private GCHandle<SampleMixer> _mixer;

    static SoundStream()
    {
        if (!OperatingSystem.IsLinux())
            return;
        LibraryErrors.IgnoreThoseOfAlsa();

        // PipeWire answers to both of these, and its own library complains on the console where it does not run.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pulseaudio,alsa"u8);

        // PulseAudio takes this for all the sound that may lie ahead. The usual 23 ms run dry on a busy machine; these are 46.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
    }

    private SoundStream(SampleMixer mixer)
    {
        _mixer = new(mixer);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = SoundClip.SampleRate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle<SampleMixer>.ToIntPtr(_mixer));
    }

    /// <summary>Null while there is no sound device.</summary>
    public static SoundStream? TryOpen(SampleMixer mixer)
    {
        if (!Sdl.TryStartAudio())
            return null;
        var opened = new SoundStream(mixer);
        if (opened._stream is null)
        {
            opened.Dispose();
            return null;
        }

        // From now on no other driver will do: going round a sound server while it restarts would take the card away from it.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, SDL_GetCurrentAudioDriver());
        SDL_SetAudioStreamGain(opened._stream, GainOfASpeaker);
        SDL_ResumeAudioStreamDevice(opened._stream);
        return opened;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint mixer, SDL_AudioStream* stream, int bytesWanted, int bytesInAll)
    {
        float* samples = stackalloc float[SamplesAtOnce];
        for (int left = bytesWanted / sizeof(float); left > 0; left -= SamplesAtOnce)
        {
            int count = Math.Min(left, SamplesAtOnce);
            GCHandle<SampleMixer>.FromIntPtr(mixer).Target.Fill(new(samples, count));
            SDL_PutAudioStreamData(stream, (nint)samples, count * sizeof(float));
        }
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(_stream);
        Sdl.StopAudio();
        _mixer.Dispose();
    }
}

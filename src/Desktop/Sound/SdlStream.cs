using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using Vantrel.Desktop.Windowing;
using static SDL.SDL3;

namespace Vantrel.Desktop.Sound;

/// <summary>SDL's connection to the system's default sound device, fed by a mixer. Opening and closing may hang.</summary>
internal sealed unsafe class SdlStream
{
    private const int SamplesAtOnce = 1024;

    private readonly bool _hasSystem;
    private readonly SDL_AudioStream* _stream;
    private GCHandle<SampleMixer> _mixer;

    static SdlStream()
    {
        if (!OperatingSystem.IsLinux())
            return;
        LibraryErrors.IgnoreThoseOfAlsa();

        // A sound server has been asked before this.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "alsa"u8);

        // The usual 23 ms run dry on a busy machine, so this asks for 46 ms.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
    }

    public SdlStream(SampleMixer mixer)
    {
        _mixer = new(mixer);
        _hasSystem = Sdl.TryStartAudio();
        if (!_hasSystem)
            return;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = SoundClip.SampleRate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle<SampleMixer>.ToIntPtr(_mixer));
        if (!IsOpen)
            return;
        SDL_ResumeAudioStreamDevice(_stream);
    }

    /// <summary>False while there is no sound device.</summary>
    public bool IsOpen => _stream is not null;

    /// <summary>SDL forgets a removed device as soon as no sound is sent to it any more.</summary>
    public static bool IsInUse(SDL_AudioDeviceID removed) => Unsafe_SDL_GetAudioDeviceName(removed) is not null;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint mixer, SDL_AudioStream* stream, int bytesWanted, int bytesInAll)
    {
        var samples = stackalloc float[SamplesAtOnce];
        for (var left = bytesWanted / sizeof(float); left > 0; left -= SamplesAtOnce)
        {
            var count = Math.Min(left, SamplesAtOnce);
            GCHandle<SampleMixer>.FromIntPtr(mixer).Target.Fill(new(samples, count));
            SDL_PutAudioStreamData(stream, (nint)samples, count * sizeof(float));
        }
    }

    public void Close(bool isGameEnding)
    {
        SDL_DestroyAudioStream(_stream);
        if (_hasSystem)
            Sdl.StopAudio(isGameEnding);
        _mixer.Dispose();
    }
}

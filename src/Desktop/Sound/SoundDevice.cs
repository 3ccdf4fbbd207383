using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantrel.Desktop.Sound;

/// <summary>The sound card, fed with one stream that <see cref="SampleMixer"/> fills; the library's own voices cannot loop without a gap.</summary>
internal sealed unsafe class SoundDevice : IAudio, IDisposable
{
    private const int BitsPerSample = 32;

    // The library's callback carries no state, and a process has one sound device.
    private static readonly SampleMixer _mixer = new();

    private readonly AudioStream _stream = Raylib.LoadAudioStream(SoundClip.SampleRate, BitsPerSample, 1);

    private SoundDevice()
    {
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.PlayAudioStream(_stream);
    }

    /// <summary>Null on a machine without a sound card.</summary>
    public static SoundDevice? TryOpen()
    {
        SilenceDriverComplaints();
        Raylib.InitAudioDevice();
        return Raylib.IsAudioDeviceReady() ? new() : null;
    }

    /// <summary>Without a card the Linux sound library writes dozens of lines to the console.</summary>
    private static void SilenceDriverComplaints()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out nint library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
        {
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
        }
    }

    [UnmanagedCallersOnly]
    private static void Ignore()
    {
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* samples, uint count) => _mixer.Fill(new(samples, (int)count));

    public bool Prepare(SoundClip clip) => clip.Samples is not null;

    public IPlayback Start(SoundClip clip, float gain, float pitch, bool loop) => _mixer.Start(clip.Samples!, gain, pitch, loop);

    public void Dispose()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
    }
}

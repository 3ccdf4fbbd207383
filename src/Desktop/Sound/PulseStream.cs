using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Sound;

/// <summary>
/// One connection to Linux's PulseAudio, or to PipeWire, which speaks the same. SDL could make it, but it sometimes ends the game
/// when an output goes, because it frees devices that its own threads still use. Here the server moves the sound to another output.
/// </summary>
internal sealed unsafe class PulseStream : IDisposable
{
    private const string Library = "libpulse-simple.so.0";
    private const int SamplesAtOnce = 512;

    /// <summary>The usual 23 ms run dry on a busy machine, so this asks for 46 ms.</summary>
    private const uint SamplesAhead = 2048;

    // Numbers that PulseAudio gives these things.
    private const uint AsServerLikes = uint.MaxValue;
    private const int Playback = 1;
    private const int FloatSamples = 5;
    private const int HasNoOutput = 5;
    private const int TakesTooLong = 8;
    private const int LostItsOutput = 12;

    private readonly nint _connection;

    private PulseStream(nint connection) => _connection = connection;

    /// <summary>Whoever chooses one of SDL's ways to play does not want this one.</summary>
    private static bool IsWanted => OperatingSystem.IsLinux()
        && (Environment.GetEnvironmentVariable("SDL_AUDIO_DRIVER") ?? Environment.GetEnvironmentVariable("SDL_AUDIODRIVER")) is null;

    /// <summary>Null where no server runs, and while the one that runs has no output. May hang.</summary>
    public static PulseStream? TryOpen(out bool hasServer)
    {
        hasServer = false;
        if (!IsWanted || !NativeLibrary.TryLoad(Library, out _))
            return null;
        var format = new SampleFormat(FloatSamples, SoundClip.SampleRate, Channels: 1);
        var buffer = new BufferSizes(AsServerLikes, SamplesAhead * sizeof(float), AsServerLikes, AsServerLikes, AsServerLikes);
        var connection = Connect(null, "Vantrel", Playback, null, "Vantrel", format, 0, buffer, out var error);
        hasServer = connection != 0 || error is HasNoOutput or TakesTooLong or LostItsOutput;
        return connection == 0 ? null : new(connection);
    }

    /// <summary>Waits until the server takes the next 12 ms. False once it has dropped the connection.</summary>
    public bool TryPlay(SampleMixer mixer)
    {
        var samples = stackalloc float[SamplesAtOnce];
        mixer.Fill(new(samples, SamplesAtOnce));
        return Write(_connection, samples, SamplesAtOnce * sizeof(float), 0) == 0;
    }

    public void Dispose() => Disconnect(_connection);

    [DllImport(Library, EntryPoint = "pa_simple_new")]
    private static extern nint Connect(string? server, string program, int direction, string? output, string title,
        in SampleFormat format, nint speakers, in BufferSizes buffer, out int error);

    [DllImport(Library, EntryPoint = "pa_simple_write")]
    private static extern int Write(nint connection, float* samples, nint bytes, nint error);

    [DllImport(Library, EntryPoint = "pa_simple_free")]
    private static extern void Disconnect(nint connection);

    private readonly record struct SampleFormat(int Kind, uint Rate, byte Channels);

    private readonly record struct BufferSizes(uint Most, uint Wanted, uint BeforeStart, uint LeastRequest, uint Recorded);
}

namespace Vantrel.Engine.Audio;

/// <summary>A sound that would have been heard.</summary>
public sealed record SilentPlayback(SoundClip Clip, float Pitch, bool Loop, double StartedAt) : IPlayback
{
    public float Gain { get; set; }
    public bool Paused { get; set; }
    public bool IsOver { get; private set; }

    /// <summary>Seconds into the clip.</summary>
    public float Position { get; private set; }

    public bool Continue(float seconds)
    {
        Position += seconds * Pitch;
        return Loop || Position < Clip.Length;
    }

    public void Dispose() => IsOver = true;
}

namespace Vantrel.Engine.Audio;

/// <summary>The sound device. Delays, volume groups and suspension are the <see cref="Mixer"/>'s work.</summary>
public interface IAudio
{
    /// <summary>
    /// Gets the clip ready without blocking, and says whether it can be started now. It is asked again each frame until it can.
    /// </summary>
    bool Prepare(SoundClip clip);

    /// <summary>Starts a prepared clip from its beginning, beside whatever else plays, the same clip included.</summary>
    IPlayback Start(SoundClip clip, float gain, float pitch, bool loop);
}

namespace Vantrel.Game.Core.Audio;

/// <summary>The audio service. Given null for a sound or group, it plays nothing.</summary>
public interface ISounder
{
    void Play(AudioReference? audioReference);

    /// <summary>Plays the clip and pitch that the group's curves give for the number.</summary>
    void Play(AudioGroup? audioGroup, float time);

    /// <summary>Plays a rising row of the group's clips. Cancelling silences the row.</summary>
    void RepeatPlay(AudioGroup? audioGroup, int times, CancellationToken cancellationToken = default);

    void Stop(AudioType audioType);

    /// <summary>Returns 0 for a kind of audio that is switched off.</summary>
    float GetVolumeScale(AudioType audioType);

    void SetVolumeScale(AudioType audioType, float volumeScale);

    bool GetEnable(AudioType audioType);

    void SetEnable(AudioType audioType, bool enable);
}

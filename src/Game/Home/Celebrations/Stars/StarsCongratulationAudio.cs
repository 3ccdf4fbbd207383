using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.Home.Celebrations.Stars;

/// <summary>Sounds each star's hit a little higher than the one before.</summary>
public sealed class StarsCongratulationAudio : Component
{
    private int _starIndex;

    public required AudioSource AudioSource { get; init; }

    public required SoundClip AudioClip { get; init; }

    /// <summary>The pitch over the share of <see cref="MaxStarsCount"/> that has hit.</summary>
    public required Curve PitchCurve { get; init; }

    public required int MaxStarsCount { get; init; }

    public void PlayStarHitAudio() =>
        AudioSource.PlayOneShot(AudioClip, AudioPreferences.DefaultVolumeScale, PitchCurve.Evaluate((float)_starIndex++ / MaxStarsCount));
}

using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>Sends a row of stars to the chest, which shakes at each hit.</summary>
public sealed class StarsCongratulationAnimation : Component
{
    public const float FlightSeconds = 0.41666666f;

    private int _starsAmount;

    /// <summary>Flies the first star.</summary>
    public required StatePlayer Animator { get; init; }

    public float StartDelay { get; init; } = 0.15f;

    public float StarInterval { get; init; } = 0.16666667f;

    public required Node StarsParent { get; init; }

    /// <summary>The template of every star after the first. Each instance plays its own flight.</summary>
    public required Template StarTemplate { get; init; }

    public required TimelinePlayer ChestShakeDirector { get; init; }

    public GameEvent StarEvent { get; } = new();

    public GameEvent StarHitEvent { get; } = new();

    public GameEvent CompleteEvent { get; } = new();

    protected override void OnCreate() => Animator.Enabled = false;

    public void SetStarsAmount(int amount) => _starsAmount = amount;

    public void Play()
    {
        Animator.Enabled = true;
        StarEvent.Invoke();

        // One sequence keeps flights and hits in step, where a row of waits would drift by a frame each.
        var row = Tweens.Sequence().Link(Node);
        var stars = Math.Max(1, _starsAmount);
        for (var index = 0; index < stars; index++)
        {
            var start = StartDelay + index * StarInterval;
            if (index < stars - 1)
                row.InsertCallback(start, () => StarTemplate.Instantiate(StarsParent));
            row.InsertCallback(start + FlightSeconds, Hit);
        }

        row.AppendInterval(StarInterval).AppendCallback(CompleteEvent.Invoke);
    }

    private void Hit()
    {
        ChestShakeDirector.Play();
        StarHitEvent.Invoke();
    }
}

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

/*
 * Shows the whirlwind at a fixed centre for Duration seconds on each message, with OnStart and
 * OnEnd marking the run for listeners.
 */
using Vantrel.Game.Boosters.Skills;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Shows the whirlwind.</summary>
public sealed class WindUpPresenter : VisualEffectPresenter<WindUpEffectMessage>
{
    public required WindUpEffect Effect { get; set; }

    protected override Task Display(WindUpEffectMessage message) => Effect.Display(CancellationToken);
}

/// <summary>The whirlwind over the box.</summary>
public sealed class WindUpEffect : ScriptableEffect
{
    public required string EffectAsset { get; set; }
    public float Duration { get; set; } = 2;
    public Vector3 Center { get; set; }
    public required AssetRef<SoundClip> WindAudioReference { get; set; }

    public async Task Display(CancellationToken cancellationToken)
    {
        using var showing = new Showing();
        showing.Play(WindAudioReference);
        OnStart.Invoke();
        Showing.ShowAt(showing.Load(EffectAsset), Center);
        // Quiet lets a cancelled wait go on to OnEnd, so listeners also hear of a run cut short.
        await Wait.Seconds(Duration, cancellationToken).Quiet();
        // This comes before the Showing is disposed on return.
        OnEnd.Invoke();
    }
}

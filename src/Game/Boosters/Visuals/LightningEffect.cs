using Vantrel.Game.Boosters.Skills;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Shows the bolts.</summary>
public sealed class LightingPresenter : VisualEffectPresenter<LightingEffectMessage>
{
    public required LightningEffect LightningEffect { get; set; }

    protected override Task Display(LightingEffectMessage message) =>
        LightningEffect.Display(message.Delay, message.StartPosition, message.EndPosition, CancellationToken);
}

/// <summary>One bolt, with sparks at both its ends.</summary>
public sealed class LightningEffect : ScriptableEffect
{
    private const float HitTime = 0.17f;

    public required string StartParticleAsset { get; set; }
    public required string LineParticleAsset { get; set; }
    public required string EndParticleAsset { get; set; }

    /// <summary>The length of the line's model along its y axis.</summary>
    public float LineScaleBaseLength { get; set; } = 3;

    public float Duration { get; set; } = 2;
    public required AssetRef<SoundClip> LightningAudioReference { get; set; }
    public GameEvent OnHit { get; } = new();
    public GameEvent OnExplosion { get; } = new();

    public async Task Display(long delayMilliseconds, Vector3 startPosition, Vector3 endPosition, CancellationToken cancellationToken)
    {
        await Wait.Seconds(delayMilliseconds / 1000.0, cancellationToken);
        OnStart.Invoke();
        using (var showing = new Showing())
        {
            // The sound stays loaded while the bolt that played it is showing. Later bolts skip it, so a chain thunders only once.
            if (LightningAudioReference.Asset is null)
                showing.Play(LightningAudioReference);
            Showing.ShowAt(showing.Load(StartParticleAsset), startPosition);
            Showing.ShowAt(showing.Load(EndParticleAsset), endPosition);
            Span(showing.Load(LineParticleAsset), startPosition, endPosition);
            await Strike(cancellationToken).Quiet();
        }

        OnEnd.Invoke();
    }

    private void Span(Node line, Vector3 start, Vector3 end)
    {
        line.Rotation = Angles.Look(end - start) * Angles.ToRotation(-90, 0, 0);
        line.LocalScale = new Vector3(1, Vector3.Distance(start, end) / LineScaleBaseLength, 1);
        Showing.ShowAt(line, (start + end) / 2);
    }

    private async Task Strike(CancellationToken cancellationToken)
    {
        await Wait.Seconds(HitTime, cancellationToken);
        OnHit.Invoke();
        OnExplosion.Invoke();
        await Wait.Seconds(Duration - HitTime, cancellationToken);
    }
}

/// <summary>The effects that the magic tiles share.</summary>
public sealed class MagicTileEffects : SettingsAsset
{
    public required LightningEffect LightningEffect { get; set; }
}

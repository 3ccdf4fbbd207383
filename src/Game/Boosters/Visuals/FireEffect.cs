namespace Vantrel.Game.Boosters.Visuals;

/// <summary>One fireball, which falls in the world of an upright camera and bursts in the box.</summary>
public sealed class FireEffect : ScriptableEffect
{
    public required string FireAsset { get; set; }
    public required string ExplosionAsset { get; set; }
    public Ease MoveEase { get; set; } = Ease.Linear;
    public float FireStartHeight { get; set; } = 10;
    public float Duration { get; set; } = 0.4f;
    public float FireBallStayDuration { get; set; } = 0.1f;
    public float ExplosionDuration { get; set; } = 1;
    public required AssetRef<SoundClip> FireBallBurningAudioReference { get; set; }
    public required AssetRef<SoundClip> ExplosionAudioReference { get; set; }
    public required AssetRef<SoundClip> FireBallFallingAudioReference { get; set; }
    public GameEvent OnHit { get; } = new();
    public GameEvent OnExplosion { get; } = new();

    public async Task Display(Vector3 targetPosition, Vector3 explosionPosition, CancellationToken cancellationToken)
    {
        using var showing = new Showing();
        showing.Play(FireBallFallingAudioReference);
        var fireball = Showing.ShowAt(showing.Load(FireAsset), targetPosition + Vector3.UnitY * FireStartHeight);
        if (await fireball.MoveTo(targetPosition, Duration).Ease(MoveEase).End(cancellationToken) != TweenEnd.Completed)
            return;

        showing.Play(ExplosionAudioReference);
        Showing.ShowAt(showing.Load(ExplosionAsset), explosionPosition);
        OnHit.Invoke();
        await Wait.Seconds(FireBallStayDuration, cancellationToken);
        fireball.SetActive(false);
        OnExplosion.Invoke();
        await Wait.Seconds(ExplosionDuration, cancellationToken);
    }

    public void PlayFireBallBurningAudio() => AudioUtility.Play(FireBallBurningAudioReference);

    public void ReleaseFireBallBurningAudio() => AudioUtility.Release(FireBallBurningAudioReference);
}

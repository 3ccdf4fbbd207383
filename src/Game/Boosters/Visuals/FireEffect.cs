/*
 * Drops fireballs on the box, one for each FireEffectMessage, and treats those up to a
 * FireEffectEndMessage as one group. The presenter holds what the group shares: the overlay
 * camera, the flag that lets EffectBegan fire once, and the burning sound. Each ball is a separate
 * run of FireEffect with its own Showing, so balls can overlap. The end message releases the
 * shared things and readies the presenter for the next group.
 */
using Vantrel.Game.Boosters.Skills;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Shows the fireballs, which share an upright camera that draws them.</summary>
public sealed class FirePresenter : VisualEffectPresenter<FireEffectMessage>
{
    private Camera? _renderCamera;
    private bool _isEffectBegan;

    public required FireEffect FireEffect { get; set; }
    public required string CameraAsset { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera MainCamera { get; set; }
    public GameEvent EffectBegan { get; } = new();
    public GameEvent EffectEnded { get; } = new();

    /// <summary>
    /// Disposing the combined result ends both subscriptions together.
    /// </summary>
    public override IDisposable Register(Broker messageReceiver) =>
        R3.Disposable.Combine(base.Register(messageReceiver), messageReceiver.Subscribe<FireEffectEndMessage>(_ => OnFireEnd()));

    protected override Task Display(FireEffectMessage message)
    {
        Log.Info("FireEffectMessage");
        OnEffectBegin();
        // The first ball of a group makes the camera and later ones reuse it.
        _renderCamera ??= ActiveRenderCamera();
        if (message.IsFirst)
            FireEffect.PlayFireBallBurningAudio();
        // The ball falls in the render camera's world and needs a converted target, while the
        // explosion is placed at the position as it came.
        var target = CalculateTargetPosition(message.TargetPosition, _renderCamera);
        return FireEffect.Display(target, message.TargetPosition, CancellationToken);
    }

    public void OnEffectBegin()
    {
        if (_isEffectBegan)
            return;
        _isEffectBegan = true;
        EffectBegan.Invoke();
    }

    private Camera ActiveRenderCamera()
    {
        var camera = Assets.Instantiate(CameraAsset, Node).Require<Camera>();
        BaseCamera.InsertOverlay(camera, after: MainCamera);
        return camera;
    }

    private Vector3 CalculateTargetPosition(Vector3 target, Camera renderCamera) => Cameras.Convert(target, MainCamera, renderCamera);

    /// <summary>
    /// Balls still in the air are neither awaited nor cancelled here, so the sender decides when
    /// the group is over.
    /// </summary>
    private void OnFireEnd()
    {
        ReleaseRenderCamera();
        FireEffect.ReleaseFireBallBurningAudio();
        OnEffectEnd();
    }

    private void ReleaseRenderCamera()
    {
        if (_renderCamera is null)
            return;
        // The overlay is taken out first, so that BaseCamera does not keep a camera whose node is
        // released.
        BaseCamera.RemoveOverlay(_renderCamera);
        Assets.Release(_renderCamera.Node);
        // Null makes the next group create a new camera.
        _renderCamera = null;
    }

    public void OnEffectEnd()
    {
        _isEffectBegan = false;
        EffectEnded.Invoke();
    }
}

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

    /// <summary>
    /// With the defaults OnHit comes 0.4 seconds after the start, OnExplosion at 0.5, when the ball
    /// is hidden, and the release at 1.5.
    /// </summary>
    public async Task Display(Vector3 targetPosition, Vector3 explosionPosition, CancellationToken cancellationToken)
    {
        using var showing = new Showing();
        showing.Play(FireBallFallingAudioReference);
        var fireball = Showing.ShowAt(showing.Load(FireAsset), targetPosition + Vector3.UnitY * FireStartHeight);
        // A cancelled fall leaves here without explosion or events, and the Showing still clears
        // the ball away.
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

    /// <summary>
    /// The burning sound outlasts single balls, so it is released here and not by a Showing.
    /// </summary>
    public void ReleaseFireBallBurningAudio() => AudioUtility.Release(FireBallBurningAudioReference);
}

/*
 * Shows each fireball message as its own effect, while a series of them shares one overlay camera,
 * one burning sound and one pair of began and ended events. The first message of a series sets
 * these up and later ones find them ready. FireEffectEndMessage releases them all, so that the
 * next fireball starts a new series.
 */
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Boosters.Visuals;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Shows the fireballs. All that one merge sets off share the sound of burning, and an upright camera that draws them.</summary>
public sealed class FirePresenter : VisualEffectPresenter<FireEffectMessage>
{
    private Camera? _renderCamera;
    private bool _isEffectBegan;
    private bool _isFireBallBurningAudioPlayed;

    public required FireEffect FireEffect { get; set; }
    public required string CameraAsset { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera MainCamera { get; set; }
    public GameEvent EffectBegan { get; } = new();
    public GameEvent EffectEnded { get; } = new();

    /// <summary>
    /// The end message needs a subscription beside the base one; combining them lets one disposal
    /// end both.
    /// </summary>
    public override IDisposable Register(Broker messageReceiver) =>
        R3.Disposable.Combine(base.Register(messageReceiver), messageReceiver.Subscribe<FireEffectEndMessage>(_ => OnFireEnd()));

    protected override Task Display(FireEffectMessage message)
    {
        Log.Info("FireEffectMessage");
        OnEffectBegin();
        // Must come before the target is calculated, because the conversion needs the camera that
        // will draw the fireball.
        _renderCamera ??= ActiveRenderCamera();
        TryPlayFireBallBurningAudio();
        var target = CalculateTargetPosition(message.TargetPosition, _renderCamera);
        // The effect gets the target twice: as converted for the overlay camera, and as the point
        // in the world.
        return FireEffect.Display(target, message.TargetPosition, CancellationToken);
    }

    public void OnEffectBegin()
    {
        // Keeps EffectBegan to one call per series: three fireballs before an end message raise it
        // once.
        if (_isEffectBegan)
            return;
        _isEffectBegan = true;
        EffectBegan.Invoke();
    }

    private Camera ActiveRenderCamera()
    {
        var camera = Assets.Instantiate(CameraAsset, Node).Require<Camera>();
        // Placed after the main camera in the stack, so the fireballs are drawn over its picture.
        BaseCamera.InsertOverlay(camera, after: MainCamera);
        return camera;
    }

    private void TryPlayFireBallBurningAudio()
    {
        if (!_isFireBallBurningAudioPlayed)
            FireEffect.PlayFireBallBurningAudio();
        _isFireBallBurningAudioPlayed = true;
    }

    private Vector3 CalculateTargetPosition(Vector3 target, Camera renderCamera) => Cameras.Convert(target, MainCamera, renderCamera);

    private void OnFireEnd()
    {
        ReleaseRenderCamera();
        ReleaseFireBallBurningAudio();
        OnEffectEnd();
    }

    private void ReleaseRenderCamera()
    {
        // An end message may come when no fireball was shown, and then there is no camera to
        // release.
        if (_renderCamera is null)
            return;
        // Taken out of the stack before its node is released, so the base camera does not keep a
        // camera that is gone.
        BaseCamera.RemoveOverlay(_renderCamera);
        Assets.Release(_renderCamera.Node);
        _renderCamera = null;
    }

    private void ReleaseFireBallBurningAudio()
    {
        _isFireBallBurningAudioPlayed = false;
        FireEffect.ReleaseFireBallBurningAudio();
    }

    public void OnEffectEnd()
    {
        _isEffectBegan = false;
        EffectEnded.Invoke();
    }
}

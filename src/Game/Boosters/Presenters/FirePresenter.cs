using Vantrel.Game.Boosters.Visuals;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Shows the fireballs. Those of one play share an upright camera, in whose world they fall, and the sound of burning.</summary>
public sealed class FirePresenter : VisualEffectPresenter<FireEffectMessage>
{
    private Camera? _renderCamera;

    public required FireEffect FireEffect { get; set; }
    public required string CameraAsset { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera MainCamera { get; set; }
    public GameEvent OnEffectBegin { get; } = new();
    public GameEvent OnEffectEnd { get; } = new();

    public override IDisposable Register(Broker messageReceiver) =>
        R3.Disposable.Combine(base.Register(messageReceiver), messageReceiver.Subscribe<FireEffectEndMessage>(_ => End()));

    protected override Task Display(FireEffectMessage message)
    {
        _renderCamera ??= Begin();
        return FireEffect.Display(Cameras.Convert(message.TargetPosition, MainCamera, _renderCamera), message.TargetPosition, CancellationToken);
    }

    private Camera Begin()
    {
        OnEffectBegin.Invoke();
        FireEffect.PlayFireBallBurningAudio();
        var camera = Assets.Instantiate(CameraAsset, Node).Require<Camera>();
        BaseCamera.InsertOverlay(camera, after: MainCamera);
        return camera;
    }

    private void End()
    {
        if (_renderCamera != null)
        {
            BaseCamera.RemoveOverlay(_renderCamera);
            Assets.Release(_renderCamera.Node);
            _renderCamera = null;
        }

        FireEffect.ReleaseFireBallBurningAudio();
        OnEffectEnd.Invoke();
    }
}

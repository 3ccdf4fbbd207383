using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Shows the frost.</summary>
public sealed class FreezeTimePresenter : VisualEffectPresenter<FreezeTimeEffectMessage>
{
    private FreezeTimeEffect _effect = null!;

    public required FreezeTimeEffectLoading FreezeTimeEffectLoading { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera TopCamera { get; set; }
    public Node? Parent { get; set; }

    protected override void OnEnable()
    {
        _effect = FreezeTimeEffectLoading.FreezeTimeEffect;
        _effect.BaseCamera = BaseCamera;
        _effect.TopCamera = TopCamera;
        _effect.Parent = Parent;
    }

    protected override Task Display(FreezeTimeEffectMessage message) => _effect.Display(message.StartPosition, CancellationToken);
}

/// <summary>Chooses between two frosts by a switch.</summary>
public sealed class FreezeTimeEffectLoading : SettingsAsset
{
    public required FreezeTimeEffect FreezeTimeEffectControl { get; set; }
    public required FreezeTimeEffect FreezeTimeEffectVariant { get; set; }
    public required BoolReactiveChannel ReactiveChannel { get; set; }

    public FreezeTimeEffect FreezeTimeEffect => ReactiveChannel.Value ? FreezeTimeEffectVariant : FreezeTimeEffectControl;
}

/// <summary>A comet of snow hits the countdown, and frost lies round the screen while time stands.</summary>
public sealed class FreezeTimeEffect : ScriptableEffect
{
    public const float TrailDuration = 0.2f;

    public required string EffectAsset { get; set; }
    public float Duration { get; set; }
    public required AssetRef<SoundClip> TrailsAudioReference { get; set; }
    public required AssetRef<SoundClip> HitAudioReference { get; set; }
    public GameEvent OnHit { get; } = new();
    public Camera? BaseCamera { get; set; }
    public Camera? TopCamera { get; set; }

    /// <summary>The place in the interface that lies over the HUD and under the dialogs.</summary>
    public Node? Parent { get; set; }

    public async Task Display(Vector3 startPosition, CancellationToken cancellationToken)
    {
        using var showing = new Showing();
        var root = showing.Load(EffectAsset, Parent);
        Bind(root);
        var trail = Showing.Part(root, "TopCanvas/TrailsSnow");
        var trailEnd = Showing.Part(root, "TopCanvas/TrailEnd");
        trail.Position = startPosition;
        root.SetActive(true);
        showing.Play(TrailsAudioReference);
        trail.MoveTo(trailEnd.Position, TrailDuration).WhenCompleted(() => Hit(showing, trail, trailEnd));
        if (root.Get<ParticleSystemController>() is { } frost)
            await frost.WaiForDuration(Duration, cancellationToken);
        else
            await Wait.Seconds(Duration, cancellationToken);
    }

    public void Bind(Node root)
    {
        root.Find("BaseCanvas")?.Get<Canvas>()?.Camera = BaseCamera;
        root.Find("TopCanvas")?.Get<Canvas>()?.Camera = TopCamera;
    }

    private void Hit(Showing showing, Node trail, Node trailEnd)
    {
        showing.Play(HitAudioReference);
        trail.Get<Particles>()?.StopEmitting();
        Showing.Part(trailEnd, "IceExplosion").SetActive(true);
        OnHit.Invoke();
    }
}

/// <summary>Holds the combo still for as long as any frost lives.</summary>
public sealed class ComboFreezer : Component
{
    private static readonly HostLocal<int> _living = new(() => 0);

    public required BoolReactiveChannel ComboFrozenChannel { get; set; }

    protected override void OnEnable() => ComboFrozenChannel.Value = ++_living.Value > 0;

    protected override void OnDisable() => ComboFrozenChannel.Value = --_living.Value > 0;
}

/// <summary>Pauses the particles on and below its node, and with them the time of whoever waits for the effect.</summary>
public sealed class ParticleSystemController : Component
{
    public bool IsPaused { get; private set; }

    public Task WaiForDuration(float duration, CancellationToken cancellationToken) =>
        this.Run(WaitForDuration(duration)).End(cancellationToken);

    public System.Collections.IEnumerator WaitForDuration(float duration)
    {
        for (var remaining = duration; remaining > 0; remaining -= IsPaused ? 0 : Clock.Delta)
            yield return null;
    }

    public void Pause()
    {
        IsPaused = true;
        Node.AllBelow<Particles>().ForEach(system => system.Pause(withChildren: false));
    }

    public void Unpause()
    {
        IsPaused = false;
        Node.AllBelow<Particles>().ForEach(system => system.Resume(withChildren: false));
    }
}

/// <summary>Keeps a channel true while the play is paused or lost, so that the frost waits with the countdown.</summary>
public sealed class GameHaltWatcher : Component
{
    public required Func<IGame?> Game { get; set; }
    public required BoolReactiveChannel Channel { get; set; }

    protected override void OnUpdate() => Channel.Value = Game() is { IsPaused: true } or { IsFailed: true };

    protected override void OnDisable() => Channel.Value = false;
}

/// <summary>Fits the frost's border to the view.</summary>
public sealed class FrozenParticleSizeAdapt : Component
{
    /// <summary>The design units at the bottom that stay free.</summary>
    public float BottomDistance { get; set; }

    public float ParticleScale { get; set; } = Particles.NormalScale;

    protected override void OnStart() => CalculationSize();

    public void CalculationSize()
    {
        var size = CanvasMetrics.Current.CanvasSize - new Vector2(0, BottomDistance);
        foreach (var system in Node.AllBelow<Particles>().Where(system => system.StartSizePerAxis is not null))
            system.StartSizePerAxis = size / ParticleScale;
    }
}

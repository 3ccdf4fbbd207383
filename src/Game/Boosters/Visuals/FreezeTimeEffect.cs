using Vantrel.Game.Boosters.Visuals.Parts;

namespace Vantrel.Game.Boosters.Visuals;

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

/*
 * Turns the merge of a BoxAdder tile into a comet that flies to the extra place. The listener
 * hands the merge position to the publisher; the presenter answers a BoxAdderEffectMessage by
 * reading the anchor for the end point and starting a run of the effect. The run waits out the
 * flight, raises OnHit, then waits out the burst, and its Showing releases the objects and sounds
 * at the end. The effect must have its camera, set in OnEnable, before a run starts.
 */
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.LevelScene;
using Vantrel.Game.LevelScene.Utilities;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Sends off the comet when the tile that adds a place has merged.</summary>
public sealed class BoxAdderTileListener : MessageListener<MergeEndMessage>
{
    public required MagicTileEffectMessagePublisher Publisher { get; set; }

    protected override void OnMessage(MergeEndMessage message)
    {
        if (message.Entity is IMagicEntity { MagicName: MagicNames.BoxAdder })
            Publisher.PublishBoxAdder(message.UIPosition);
    }
}

/// <summary>Shows the comet that opens the extra place.</summary>
public sealed class BoxAdderPresenter : VisualEffectPresenter<BoxAdderEffectMessage>
{
    public required BoxAdderEffect Effect { get; set; }
    public required TransformAnchor TrailEndTransformAnchor { get; set; }
    public required Camera UICamera { get; set; }

    protected override void OnEnable() => Effect.UICamera = UICamera;

    /// <summary>
    /// The anchor is read once, when the message comes. With no place in it nothing is shown and
    /// OnHit is not raised.
    /// </summary>
    protected override Task Display(BoxAdderEffectMessage message) =>
        TrailEndTransformAnchor.Value is { } place
            ? Effect.Display(message.TrailStartPosition, place.Position, CancellationToken)
            : Task.CompletedTask;
}

/// <summary>A comet flies in an arc from the merge to the extra place, and bursts there.</summary>
public sealed class BoxAdderEffect : ScriptableEffect
{
    private const float LeastHeight = 0.1f;
    private const int PathPoints = 10;
    private const float BurstDuration = 1;

    public required string EffectAsset { get; set; }
    public required AssetRef<SoundClip> TrailsAudioReference { get; set; }
    public required AssetRef<SoundClip> AdderAudioReference { get; set; }
    public float Duration { get; set; } = 2;

    /// <summary>From this length on the arc has its full height.</summary>
    public float MaxLength { get; set; } = 5;

    public float MaxHeight { get; set; } = 1;
    public GameEvent OnHit { get; } = new();
    public Camera? UICamera { get; set; }

    public async Task Display(Vector3 trailStartPosition, Vector3 trailEndPosition, CancellationToken cancellationToken)
    {
        using var showing = new Showing();
        var root = showing.Load(EffectAsset);
        root.Get<Canvas>()?.Camera = UICamera;
        var trail = Showing.ShowAt(Showing.Part(root, "TrailsParticle"), trailStartPosition);
        // The trail was placed under a hidden root, so it first appears at the merge.
        root.SetActive(true);
        showing.Play(TrailsAudioReference);
        // The move is not awaited; the wait below has the same Duration.
        trail.MoveAlong(Arc(trailStartPosition, trailEndPosition), Duration).Ease(Ease.Linear);
        await Wait.Seconds(Duration, cancellationToken);

        // Only emission stops, so particles already out can fade during the burst.
        trail.Get<Particles>()?.StopEmitting();
        Showing.ShowAt(Showing.Part(root, "AdderParticle"), trailEndPosition);
        OnHit.Invoke();
        showing.Play(AdderAudioReference);
        await Wait.Seconds(BurstDuration, cancellationToken);
    }

    /// <summary>
    /// With the defaults a distance of 2.5 is half of MaxLength, so the middle control point lies
    /// 0.1 + 0.9 * 0.5 = 0.55 above the midpoint.
    /// </summary>
    private Vector3[] Arc(Vector3 start, Vector3 end)
    {
        var height = Numbers.Lerp(LeastHeight, MaxHeight, Vector3.Distance(start, end) / MaxLength);
        return Arcs.Bezier2Path(start, (start + end) / 2 + Vector3.UnitY * height, end, PathPoints);
    }
}

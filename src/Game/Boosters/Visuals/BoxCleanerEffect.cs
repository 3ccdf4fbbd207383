/*
 * Shows a broom at a height taken from the merge and signals when its sweep begins. The presenter
 * converts the message's position from MainCamera to BaseCamera, and the effect uses only the y of
 * the result. Vibration takes a separate path: OnBroomStart raises its channel and is not tied to
 * OnSweepingStart.
 */
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Shows the broom.</summary>
public sealed class BoxCleanerPresenter : VisualEffectPresenter<BoxCleanerEffectMessage>
{
    public required BoxCleanerEffect Effect { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera MainCamera { get; set; }

    protected override Task Display(BoxCleanerEffectMessage message) =>
        Effect.Display(WorldPositionToUI(message.BroomAppearPosition), CancellationToken);

    private Vector3 WorldPositionToUI(Vector3 position) => Cameras.Convert(position, MainCamera, BaseCamera);
}

/// <summary>The broom that sweeps the slot bar.</summary>
public sealed class BoxCleanerEffect : ScriptableEffect
{
    public required string EffectAsset { get; set; }
    public float EffectLength { get; set; }

    /// <summary>Its y is how far above the merge the broom appears.</summary>
    public Vector3 ReferencePosition { get; set; } = new(0, 0.5957401f, -3.028774f);

    public required AssetRef<SoundClip> AppearAudioReference { get; set; }
    public required AssetRef<SoundClip> TrailsAudioReference { get; set; }
    public float TrailsAudioDelay { get; set; }
    public GameEvent OnSweepingStart { get; } = new();

    public async Task Display(Vector3 broomAppearPosition, CancellationToken cancellationToken)
    {
        using var showing = new Showing();
        var root = showing.Load(EffectAsset);
        var broom = Showing.Part(root, "Canvas_1/Broom_VariantFX");
        // The broom keeps the x of its asset, and a y of 2 becomes 2.5957401 with the default
        // offset. This is set while the root is hidden, so no jump is seen.
        broom.Position = new Vector3(broom.Position.X, broomAppearPosition.Y + ReferencePosition.Y, Canvas.Distance);
        root.SetActive(true);
        showing.Play(AppearAudioReference);
        await Wait.Seconds(TrailsAudioDelay, cancellationToken);
        showing.Play(TrailsAudioReference);
        OnSweepingStart.Invoke();
        // EffectLength counts from the broom's appearance: with a length of 3 and a delay of 1,
        // the sweep starts after 1 second and this waits the other 2.
        await Wait.Seconds(EffectLength - TrailsAudioDelay, cancellationToken);
    }
}

/// <summary>Vibrates when the broom begins its stroke.</summary>
public sealed class BoxCleanerAnimationEvent : Component
{
    public required OneShotVibrationChannel BoxCleanerVibrationChannel { get; set; }

    public void OnBroomStart() => BoxCleanerVibrationChannel.Raise();
}

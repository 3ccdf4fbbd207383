/*
 * Plays the broom effect at the message's world point, converted for the base camera.
 */
using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Boosters.Visuals;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Shows the broom.</summary>
public sealed class BoxCleanerPresenter : VisualEffectPresenter<BoxCleanerEffectMessage>
{
    public required BoxCleanerEffect Effect { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera MainCamera { get; set; }

    protected override Task Display(BoxCleanerEffectMessage message) =>
        Effect.Display(WorldPositionToUI(message.BroomAppearPosition), CancellationToken);

    /// <summary>
    /// The point is given as the main camera sees it, while the effect is placed for the base
    /// camera, so the raw position would put the broom elsewhere.
    /// </summary>
    private Vector3 WorldPositionToUI(Vector3 position) => Cameras.Convert(position, MainCamera, BaseCamera);
}

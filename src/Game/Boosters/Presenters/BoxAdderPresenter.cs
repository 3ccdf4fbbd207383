/*
 * Plays the comet from the point in the message to wherever the anchored place is when the message
 * arrives.
 */
using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Core.Anchors;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Shows the comet that opens the extra place.</summary>
public sealed class BoxAdderPresenter : VisualEffectPresenter<BoxAdderEffectMessage>
{
    public required BoxAdderEffect Effect { get; set; }
    public required TransformAnchor TrailEndTransformAnchor { get; set; }
    public required Camera UICamera { get; set; }

    protected override void OnEnable() => Effect.UICamera = UICamera;

    /// <summary>
    /// The anchor is read per message, since its place may not be set; without one there is no end
    /// point and the message is dropped.
    /// </summary>
    protected override Task Display(BoxAdderEffectMessage message) =>
        TrailEndTransformAnchor.Value is { } place
            ? Effect.Display(message.TrailStartPosition, place.Position, CancellationToken)
            : Task.CompletedTask;
}

/*
 * Plays one bolt per message and leaves the delay to the effect, so a chain of staggered bolts can
 * be sent all at once.
 */
using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Boosters.Visuals;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Shows the bolts.</summary>
public sealed class LightingPresenter : VisualEffectPresenter<LightingEffectMessage>
{
    public required LightningEffect LightningEffect { get; set; }

    protected override Task Display(LightingEffectMessage message) =>
        LightningEffect.Display(message.Delay, message.StartPosition, message.EndPosition, CancellationToken);
}

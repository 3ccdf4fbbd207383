/*
 * Plays the whirlwind for each message, which serves purely as a signal; the token lets it be
 * ended early.
 */
using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Boosters.Visuals;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Shows the whirlwind.</summary>
public sealed class WindUpPresenter : VisualEffectPresenter<WindUpEffectMessage>
{
    public required WindUpEffect Effect { get; set; }

    protected override Task Display(WindUpEffectMessage message) => Effect.Display(CancellationToken);
}

using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Messages.Skills;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>A whirlwind stirs the pile.</summary>
public sealed class WindUpEffectLogic(MagicTileEffectMessagePublisher publisher, IGame game) : EffectLogic<WindUpMessage>
{
    private const float PullForce = 1600;
    private const float SwirlDuration = 0.3f;

    private static readonly Vector3 _center = new(0, 5, 3.6f);

    protected override Task Play(WindUpMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        publisher.PublishVibrator(delay: 0, duration: 5);
        publisher.PublishWindUp();
        return PlayTornado(token);
    }

    private async Task PlayTornado(CancellationToken token)
    {
        Body[] bodies = [.. game.Entities.Keys.Where(node => node.ActiveSelf).Select(node => node.Get<Body>()).OfType<Body>()];
        await TornadoUtility.Tornado(_center, bodies, PullForce, SwirlDuration, token);
        PlayBox.CheckModelLimit(game.Entities.Values);
    }
}

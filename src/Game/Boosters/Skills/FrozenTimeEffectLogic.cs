using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Messages.Skills;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>Sends the frost from the merge to the countdown.</summary>
public sealed class FrozenTimeEffectLogic(MagicTileEffectMessagePublisher publisher) : EffectLogic<FrozenTimeMessage>
{
    protected override Task Play(FrozenTimeMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        publisher.PublishVibrator(delay: 165, duration: 5);
        publisher.PublishFreezeTime(merge.UIPosition);
        return Task.CompletedTask;
    }
}

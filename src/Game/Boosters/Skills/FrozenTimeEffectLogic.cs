using Vantrel.Game.Boosters.Presenters;
using Vantrel.Game.Logic.Messages;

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

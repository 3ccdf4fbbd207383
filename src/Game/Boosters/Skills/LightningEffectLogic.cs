using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Messages.Skills;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>A chain of bolts runs from the merge through the struck items, which then vanish.</summary>
public sealed class LightningEffectLogic(IGame game, MagicTileEffectMessagePublisher publisher) : EffectLogic<LightingMessage>
{
    private const int BoltIntervalMilliseconds = 100;
    private const float VanishTime = 0.55f;

    protected override async Task Play(LightingMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        Node[] targets = [.. messages.SelectMany(message => message.Targets)];
        if (targets.Length == 0)
            return;
        foreach (var (index, target) in targets.Index())
        {
            var start = index == 0 ? merge.Position : targets[index - 1].Position;
            publisher.PublishLighting(index * BoltIntervalMilliseconds, start, target.Position);
        }

        var wasCancelled = await Wait.Seconds(VanishTime, token).Quiet();

        // The items are destroyed only when their game is released, and then there is nothing left to score for.
        if (targets[0].Alive())
            game.ScoreSet();
        if (wasCancelled)
            return;
        foreach (var target in targets)
            target.SetActive(false);
    }
}

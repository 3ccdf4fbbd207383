using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>
/// One fireball after another falls on the burned items, and each vanishes in its burst. Fires that overlap are shown with the same
/// camera, so the end is told only when the last of them has burned out.
/// </summary>
public sealed class FireEffectLogic(IGame game, MagicTileEffectMessagePublisher publisher) : EffectLogic<FireMessage>
{
    private const float ShortestInterval = 0.1f, LongestInterval = 0.3f;
    private const float VanishTime = 0.5f;
    private const float Afterglow = 1;

    private int _fires;

    protected override async Task Play(FireMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        _fires++;
        try
        {
            await BurnAll(messages.SelectMany(message => message.Targets), token);
            await Wait.Seconds(Afterglow, token);
        }
        finally
        {
            if (--_fires == 0)
                publisher.PublishFireEnd();
        }
    }

    private Task BurnAll(IEnumerable<Node> targets, CancellationToken token)
    {
        var burning = new List<Task>();
        var delay = 0f;
        foreach (var (index, target) in targets.Index())
        {
            burning.Add(Burn(index, target, delay, token));
            delay += Rng.Float(ShortestInterval, LongestInterval);
        }

        return Task.WhenAll(burning);
    }

    private async Task Burn(int index, Node target, float delay, CancellationToken token)
    {
        await Wait.Seconds(delay, token);
        publisher.PublishFire(target.Position, isFirst: index == 0);
        if (index % game.Level.MatchRequiredNum == 0)
            game.ScoreSets(1);
        await Wait.Seconds(VanishTime, token);
        target.SetActive(false);
    }
}

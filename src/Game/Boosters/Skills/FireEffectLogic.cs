using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Messages.Skills;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>One fireball after another falls on the burned items, and each vanishes in its burst.</summary>
public sealed class FireEffectLogic(IGame game, MagicTileEffectMessagePublisher publisher) : EffectLogic<FireMessage>
{
    private const float ShortestInterval = 0.1f, LongestInterval = 0.3f;
    private const float VanishTime = 0.5f;
    private const float Afterglow = 1;

    protected override async Task Play(FireMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        var burning = new List<Task>();
        var delay = 0f;
        foreach (var (index, target) in messages.SelectMany(message => message.Targets).Index())
        {
            burning.Add(Burn(target, delay, beginsSet: index % game.Level.MatchRequiredNum == 0, token));
            delay += Rng.Float(ShortestInterval, LongestInterval);
        }

        await Task.WhenAll(burning).Quiet();
        await Wait.Seconds(Afterglow, token).Quiet();
        publisher.PublishFireEnd();
    }

    private async Task Burn(Node target, float delay, bool beginsSet, CancellationToken token)
    {
        await Wait.Seconds(delay, token);
        publisher.PublishFire(target.Position);
        if (beginsSet)
            game.ScoreSet();
        await Wait.Seconds(VanishTime, token);
        target.SetActive(false);
    }
}

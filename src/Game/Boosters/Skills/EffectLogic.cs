using R3;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>Shows a skill. The game has carried it out at the tap, but the player sees it only when the merge has ended.</summary>
public interface IEffectLogic
{
    /// <summary>Is cancelled when the level begins again or its game is released, and not by a win or a loss.</summary>
    CancellationToken CancellationToken { set; }

    IDisposable Register(Broker messageReceiver);

    /// <summary>Forgets a skill that is still waiting for its merge to end.</summary>
    void Disarm();
}

/// <summary>Gathers the messages of one skill, and plays them together at the next end of a merge.</summary>
public abstract class EffectLogic<TMessage> : IEffectLogic
{
    private readonly List<TMessage> _waiting = [];

    public CancellationToken CancellationToken { protected get; set; }

    public IDisposable Register(Broker messageReceiver) =>
        Disposable.Combine(messageReceiver.Subscribe<MergeEndMessage>(OnMergeEnd), messageReceiver.Subscribe<TMessage>(_waiting.Add));

    private void OnMergeEnd(MergeEndMessage merge)
    {
        if (_waiting.Count == 0)
            return;
        TMessage[] messages = [.. _waiting];
        Disarm();
        Play(messages, merge, CancellationToken).Detach();
    }

    public void Disarm() => _waiting.Clear();

    protected abstract Task Play(TMessage[] messages, MergeEndMessage merge, CancellationToken token);
}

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
            game.ScoreSets(targets.Length / game.Level.MatchRequiredNum);
        if (wasCancelled)
            return;
        foreach (var target in targets)
            target.SetActive(false);
    }
}

/// <summary>Gives the stars and the combo step for what the player has just seen a skill take off the board.</summary>
internal static class SkillScoring
{
    /// <summary>Sets that are seen together earn as much as one.</summary>
    public static void ScoreSets(this IGame game, int seen)
    {
        if (game.GetComponent<ICombo>() is not { } combo || game.GetComponent<IStars>() is not { } stars)
            return;
        stars.SetsToCome -= seen;
        var earned = combo.ComboCount.Value;
        stars.AddStars(earned);
        combo.AddCombo();
        if (!game.IsVictory)
            new GameUI.AddStars(stars.Stars.Value, earned, Vector3.Zero).Publish();
    }
}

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

/// <summary>A broom sweeps along the slot bar, and each item flies back into the box as it is reached.</summary>
public sealed class BoxCleanerEffectLogic(MagicTileEffectMessagePublisher publisher, IStage stage) : EffectLogic<BoxCleanerMessage>
{
    public const float SweepTime = 0.967f;
    public const float SecondsPerUnit = 0.028823916f;

    private const float SweepStartX = -2.87f;

    protected override Task Play(BoxCleanerMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        publisher.PublishBoxCleaner(merge.Position);
        return AppearAgain(messages.SelectMany(message => message.CleanedEntities), token);
    }

    private async Task AppearAgain(IEnumerable<Entity> cleanedEntities, CancellationToken token)
    {
        await Wait.Seconds(SweepTime, token);
        var previousX = SweepStartX;
        foreach (var item in cleanedEntities)
        {
            var x = item.Node.Position.X;
            await Wait.Seconds(Math.Abs(x - previousX) * SecondsPerUnit, token);
            previousX = x;
            stage.AppearAgain(item);
        }
    }
}

/*
 * Publishes the broom effect, then returns the cleaned items to the stage in time with it. The
 * timing is computed here from the items' positions, with no signal back from the effect, so the
 * constants must match the broom's movement.
 */
using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Messages.Skills;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>A broom sweeps along the slot bar, and each item flies back into the box as it is reached.</summary>
public sealed class BoxCleanerEffectLogic(MagicTileEffectMessagePublisher publisher, IStage stage) : EffectLogic<BoxCleanerMessage>
{
    public const float SweepTime = 0.967f;
    public const float SecondsPerUnit = 0.028823916f;

    private const float SweepStartX = -2.87f;

    protected override Task Play(BoxCleanerMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        publisher.PublishBoxCleaner(merge.Position);
        // Items from all waiting messages are joined into one sweep, as only one broom is
        // published.
        return AppearAgain(messages.SelectMany(message => message.CleanedEntities), token);
    }

    private async Task AppearAgain(IEnumerable<Entity> cleanedEntities, CancellationToken token)
    {
        await Wait.Seconds(SweepTime, token);
        var previousX = SweepStartX;
        foreach (var item in cleanedEntities)
        {
            var x = item.Node.Position.X;
            // Waits for the distance from the previous item, not from the start. A first item at x
            // = -1.87 is 1 unit away and waits about 0.029 seconds; Math.Abs keeps the wait
            // positive when the next item lies to the left.
            await Wait.Seconds(Math.Abs(x - previousX) * SecondsPerUnit, token);
            previousX = x;
            stage.AppearAgain(item);
        }
    }
}

/*
 * Carries out each skill in two steps: first the change to the game, then the message, so that
 * subscribers find the model already updated. Lightning and Fire share RemoveSets, which picks
 * items and counts them off, and ReportMatches, which tells analytics. The other skills touch the
 * countdown or the slot bar, or just publish their message. No state is kept here between calls.
 */
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Model.MagicTiles;

/// <summary>What the magic tiles do to the model. Each skill publishes a message, from which its effect is played.</summary>
public static class MagicTileSkills
{
    public static class Lightning
    {
        public static void Discharge(IGame game, int killCount)
        {
            var targets = RemoveSets(game, killCount);
            foreach (var target in targets)
                Log.Info($"Lighting -- {target}");
            new LightingMessage(targets).Publish();
            ReportMatches(game, targets.Length);
        }
    }

    public static class Fire
    {
        public static void Discharge(IGame game, int killCount)
        {
            var targets = RemoveSets(game, killCount);
            new FireMessage(targets).Publish();
            // Nine targets at three a set are reported as 9 / 3 + 1 = 4 matches.
            ReportMatches(game, targets.Length);
        }
    }

    public static class FrozenTime
    {
        public static void Discharge(IGame game, float time)
        {
            // Without a countdown there is nothing to freeze, so no message goes out either.
            if (game.GetComponent<ICountdown>() is not { } countdown)
                return;

            countdown.Frozen(time);
            new FrozenTimeMessage().Publish();
        }
    }

    public static class BoxAdder
    {
        public static void Discharge(IGame game, int addCount)
        {
            // A bar that cannot change its capacity stays as it is, but the message is still
            // published.
            if (game.CollectionSlot is ICapacityChangeable bar)
                bar.Capacity += addCount;
            new BoxAdderMessage().Publish();
        }
    }

    public static class BoxCleaner
    {
        /// <summary>Only empties the bar: the broom's effect throws the items back into the box.</summary>
        public static void Discharge(IGame game)
        {
            var cleaned = new List<Entity>();
            // Return hands out one item at a time until null; inserting each at the front reverses
            // that, so C, B, A becomes A, B, C.
            while (game.CollectionSlot.Return() is { } item)
                if (item is Entity entity)
                    cleaned.Insert(0, entity);
            // The matched amount is left alone, so these items must still be matched for a win.
            cleaned.ForEach(game.Stage.Expect);
            new BoxCleanerMessage(cleaned).Publish();
        }
    }

    public static class Wind
    {
        public static void Discharge() => new WindUpMessage().Publish();
    }

    private static Node[] RemoveSets(IGame game, int sets)
    {
        var chosen = RemovePairs.FilterRemovable(game.Removables(), sets, game.Level.MatchRequiredNum);
        // Raised before the loop, because the last Remove can already publish the victory.
        game.GetComponent<IStars>()?.SetsToCome += chosen.Length / game.Level.MatchRequiredNum;
        foreach (var item in chosen)
        {
            item.OnRemove();
            game.Remove(item);
        }

        return [.. chosen.OfType<Entity>().Select(entity => entity.Node)];
    }

    // The tile's own set counts as one more match.
    private static void ReportMatches(IGame game, int removedItems) =>
        Tracker.SendMatchSuccessEvent(game.Level.Identifier, removedItems / game.Level.MatchRequiredNum + 1);
}

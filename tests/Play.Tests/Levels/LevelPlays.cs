using Vantrel.Framework.Sdks;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Levels;

/// <summary>Short ways through a level, and what it has saved and sent.</summary>
internal static class LevelPlays
{
    private const double HastyPace = 0.1;

    extension(Playthrough game)
    {
        public Robot Robot => new(game) { SecondsPerTap = HastyPace };

        public void Win() => Assert.Equal(Outcome.Won, game.Robot.Play().Outcome);

        /// <summary>Taps items of which the bar holds fewer than two, until it is full and the revive screen is open.</summary>
        public void FillTheBar()
        {
            var play = game.Game!;
            for (var taps = 0; !play.IsFailed && taps < 2 * play.CollectionSlot.Capacity; taps++)
            {
                var bar = play.CollectionSlot.CreateSnapshot();
                var harmless = play.Collectables()
                    .Where(item => item is not IMagicEntity && bar.Count(other => other.Identifier == item.Identifier) < 2);
                game.TapAt(harmless.Select(item => BoardSight.Find(((Entity)item).Node)).OfType<Vector2>().First());
                game.Run(HastyPace);
            }

            game.RunUntilRoute("/GameOver/OutOfBox");
        }

        public void RunOutOfTime()
        {
            new ReduceTime(game.Game!.SecondsLeft - 1).Publish();
            game.RunUntilRoute("/GameOver/TimeOut");
        }

        /// <summary>The profile as it stands on the disk.</summary>
        public JsonTree SavedJson => JsonTree.Parse(File.ReadAllText(game.PathOf(Store.PlayerKey)));

        /// <summary>Plays on for a second, and gives the parameters of each event of that name so far.</summary>
        public JsonTree[] Sent(string name)
        {
            game.Run(1);
            var events = AnalyticsFile.Read().Where(line => line["sink"].Text == "backend" && line["name"].Text == name);
            return [.. events.Select(line => line["params"])];
        }
    }
}

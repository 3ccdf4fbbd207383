using Vantrel.Game.Core.Messages;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Presentation;

/// <summary>Puts chosen items into the slot bar, buried or not.</summary>
internal static class StagePlays
{
    extension(Playthrough game)
    {
        /// <summary>The sets that still lie whole in the box, one of each kind.</summary>
        public NormalEntity[][] Sets =>
        [
            .. game.Game!.Collectables().OfType<NormalEntity>()
                .Where(item => item is not MagicEntity)
                .ByKind()
                .Where(kind => kind.Count() >= 3)
                .Select(kind => kind.Take(3).ToArray()),
        ];

        public void Collect(IEnumerable<NormalEntity> items, double pause = 0.1)
        {
            foreach (var item in items)
            {
                Assert.True(game.Game!.Collect(item));
                game.Run(pause);
            }
        }

        public void CollectWithoutMerging(int count)
        {
            var inBar = game.Game!.CollectionSlot.CreateSnapshot().Select(item => item.Identifier);
            game.Collect(game.Sets.ExceptBy(inBar, set => set[0].Identifier).SelectMany(set => set.Take(2)).Take(count));
        }

        public void PlayAgain()
        {
            game.BeginAgain();
            game.RunUntil(() => game.Game!.IsStarted);
        }

        /// <summary>Starts the level anew, and returns while its items are still falling.</summary>
        public void BeginAgain()
        {
            new GameUI.Play(SelectClock: false, SelectMagnet: false, game.Player.MainGameLevel, FromFail: false).Publish();
            game.RunUntil(() => !game.Game!.IsStarted);
        }
    }

    public static List<T> Record<T>()
    {
        List<T> messages = [];
        Broker.Default.Subscribe<T>(messages.Add);
        return messages;
    }
}

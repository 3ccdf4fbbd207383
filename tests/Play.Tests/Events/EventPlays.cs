using Vantrel.Game.Core;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Events;

/// <summary>Steps that the plays of the race and the piggy bank share.</summary>
internal static class EventPlays
{
    public static MagicRaceConductor Race => Director.Instance.Store.MagicRaceConductor;

    /// <summary>A home screen on which no offer of the shop pops up, once the test has arranged its state.</summary>
    public static Playthrough AtHome(int level, Action? arrange = null)
    {
        var game = Playthrough.AtHome(level);
        arrange?.Invoke();
        game.ReopenHome();
        return game;
    }

    public static void JoinRace(int wins = 0)
    {
        Race.StartNewRace();
        for (var win = 0; win < wins; win++)
            Race.AddPlayerCompletedLevel();
        Director.Instance.Store.CommitMagicRace();
    }

    extension(Playthrough game)
    {
        public void ReopenHome()
        {
            Scenes.LoadNow(SceneKeys.Home);
            game.Run(1);
        }

        public void MoveClock(double hours)
        {
            game.Host.Time.UtcNow += TimeSpan.FromHours(hours);
            game.Run();
        }

        public void WinAndGoHome()
        {
            game.EnterLevel();
            game.Win();
            game.Tap("Claim");
            game.RunUntilScene("Home");
        }
    }
}

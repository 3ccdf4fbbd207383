/*
 * Plays two levels through the window with taps, then starts a second player on the same data
 * folder to see that progress was saved. The first player is disposed before the second starts, so
 * only what reached the folder can carry over.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Playtest;

namespace Vantrel.Desktop.Tests;

public sealed class RoundTests : IDisposable
{
    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("vantrel-");

    /// <summary>
    /// Needs a HomeView in the scene, as the level is read from its label.
    /// </summary>
    private static (string Level, int Gold, int Lives) Standing =>
        (Scenes.First<HomeView>()!.LevelText.Value, ReactStore.Store.Instance.Player.Gold.Count.Value, PowerManager.Instance.Power);

    [Fact]
    public void A_new_player_goes_round_with_the_mouse_alone_and_finds_everything_again_at_the_next_start()
    {
        using (var player = new WindowPlayer(_data.FullName))
        {
            player.Tap("Accept");
            player.WinTheLevel();
            Assert.Equal("GuideGame", Scenes.Active.Name);
            player.GoHome();
            player.RunUntil(() => Standing == ("2", 200, 5));

            player.Tap(Prompts.HomePlay);
            player.RunUntil(() => Sight.Route == "/Home/SelectBoosters");
            player.Tap("Play");
            player.WinTheLevel();
            Assert.Equal("MainGame", Scenes.Active.Name);
            player.GoHome();
        }

        using (var player = new WindowPlayer(_data.FullName))
        {
            // Waits for the home page, without which Standing cannot be read.
            player.RunUntil(() => Sight.Find(Prompts.HomePlay) is not null);
            Assert.Equal(("3", 200, 5), Standing);
        }
    }

    public void Dispose() => _data.Delete(recursive: true);
}

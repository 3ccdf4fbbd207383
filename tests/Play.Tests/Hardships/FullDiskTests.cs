using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Hardships;

/// <summary>A folder in the place of each scratch file makes every save fail, as a full disk does.</summary>
public sealed class FullDiskTests
{
    [Fact]
    public void ALevelIsWonAllTheSameAndTheLastGoodSaveStays()
    {
        using var game = Playthrough.InLevel(level: 2);
        var lastGoodSave = File.ReadAllText(game.PathOf(Store.PlayerKey));
        var obstacles = RefuseSaves(game);

        Assert.Equal(Outcome.Won, new Robot(game) { SecondsPerTap = 0.3 }.Play().Outcome);
        game.Tap("Claim");
        game.RunUntilScene("Home");
        game.SeeCelebrationsOut();
        Assert.Equal(3, game.Player.MainGameLevel);
        Assert.Equal(lastGoodSave, File.ReadAllText(game.PathOf(Store.PlayerKey)));

        Array.ForEach(obstacles, obstacle => obstacle.Delete());
        game.EnterLevel();
        game.Restart();
        Assert.Equal(3, game.Player.MainGameLevel);
    }

    private static DirectoryInfo[] RefuseSaves(Playthrough game)
    {
        game.ExpectError(Files.ScratchEnding);
        return [.. Directory.GetFiles(game.DataDirectory, "*", SearchOption.AllDirectories).Select(path => Directory.CreateDirectory(path + Files.ScratchEnding))];
    }
}

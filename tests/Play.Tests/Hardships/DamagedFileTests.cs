using Vantrel.Game.Lives;
using Vantrel.Game.Session;
using Vantrel.Mediation.Persistence;
using Vantrel.Playtest;
using Vantrel.Playtest.Damaging;

namespace Vantrel.Play.Tests.Hardships;

/// <summary>One file of each kind of storage is damaged here; "./workbench damage" tries them all.</summary>
public sealed class DamagedFileTests
{
    private static readonly string[] _oneOfEachKind =
        [Store.PlayerKey, "preferences.json", "ObjectFiles/powerStorage.json", "Preferences/bundleStorageCache.prefs", "lib_ad_mediation_v2.db"];

    [Theory]
    [InlineData(Damage.Emptied)]
    [InlineData(Damage.CutInHalf)]
    [InlineData(Damage.Noise)]
    public void TheGameStartsSaysWhatItSetAsideAndKeepsTheRest(Damage damage)
    {
        var folder = Directory.CreateTempSubdirectory("vantrel-sound-");
        try
        {
            using (var game = Playthrough.AtHome(level: 12, new() { DataDirectory = folder.FullName }))
            {
                PowerManager.Instance.CostForGameStart();
                game.Run(2);
            }

            var trial = new DamageTrial(folder.FullName);
            Assert.All(_oneOfEachKind, name => Assert.Empty(trial.Run(name.Replace('/', Path.DirectorySeparatorChar), damage, playsOn: false)));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void ADamagedTableOfAdsIsMadeAnewAtTheNextStart()
    {
        using var game = Playthrough.AtHome(level: 12);
        var path = game.PathOf(DatabaseHandler.FileName);
        game.Restart(whileClosed: () => File.WriteAllText(path, new string('?', 4096)));
        game.RunUntil(() => File.Exists(path + Files.DamagedEnding));

        game.Restart();
        game.RunUntilScene("Home");
        var answer = DatabaseHandler.SInstance.FindHighestValueAdFillRecordFromRecentNAsync(default, 1);
        game.RunUntil(() => answer.IsCompleted);
        Assert.True(answer is { Result: >= 0 });
    }
}

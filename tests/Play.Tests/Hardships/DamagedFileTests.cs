/*
 * Starts and plays the game on files that are damaged, hold nonsense or cannot be opened for a
 * while, and checks that it goes on and keeps what can be kept. Three theories share
 * InFolderAfter, which plays in a temporary folder, closes the game and hands the folder to a
 * DamageTrial or MomentTrial; they pass when the trial's Run returns nothing. The other tests
 * restart a Playthrough and touch its file in whileClosed, between the closing and the next start.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Mediation.Persistence;
using Vantrel.Play.Tests.Events;
using Vantrel.Playtest;
using Vantrel.Playtest.Damaging;

namespace Vantrel.Play.Tests.Hardships;

/// <summary>One file of each kind of storage is damaged here; "./workbench damage" tries them all.</summary>
public sealed class DamagedFileTests
{
    private static readonly string[] _oneOfEachKind =
    [
        Store.PlayerKey, "preferences.json", "ObjectFiles/powerStorage.json", "Preferences/bundleStorageCache.prefs",
        "lib_ad_mediation_v2.db",
    ];

    [Theory]
    [InlineData(Damage.Emptied)]
    [InlineData(Damage.CutInHalf)]
    [InlineData(Damage.Noise)]
    public void The_game_starts_says_what_it_set_aside_and_keeps_the_rest(Damage damage)
    {
        var trial = InFolderAfter(level: 12, () => PowerManager.Instance.CostForGameStart(), static folder => new DamageTrial(folder));
        Assert.All(_oneOfEachKind, name => Assert.Empty(trial.Run(name.Replace('/', Path.DirectorySeparatorChar), damage, playsOn: false)));
    }

    [Theory]
    [InlineData(Store.PlayerKey, "mainGameLevel", Nonsense.Huge)]
    [InlineData(Store.PlayerKey, "wizardHatLevel", Nonsense.Huge)]
    [InlineData(Store.MagicRaceKey, "magicRace/lastUpdateTime", Nonsense.Huge)]
    [InlineData(Store.MagicRaceKey, "magicRace/raceDuration", Nonsense.Negative)]
    [InlineData("Preferences/bundleStorageCache.prefs", "KeyTotalPayValue", Nonsense.Huge)]
    [InlineData("Preferences/bundleStorageCache.prefs", "KeyLoginTime", Nonsense.OtherType)]
    public void Nonsense_in_one_member_does_not_stop_play(string file, string member, Nonsense nonsense)
    {
        // The race is joined and a payment is booked first, because the rows name members of the
        // race file and of the pay total, which must be there to be spoiled.
        var trial = InFolderAfter(level: 31, () =>
        {
            EventPlays.JoinRace();
            BundleStorage.AddUserIapValue(1);
        }, static folder => new DamageTrial(folder));
        var name = file.Replace('/', Path.DirectorySeparatorChar);
        // Single throws unless exactly one spoiled variant has this member and this nonsense, so a
        // member that is no longer stored fails the test instead of passing unnoticed.
        Assert.Empty(trial.Run(name, trial.Spoil(name).Single(spoiled => (spoiled.Member, spoiled.Nonsense) == (member, nonsense))));
    }

    [Theory]
    [InlineData("Storage_LevelLayerGroup", Trouble.Held, Moment.LevelOpens)]
    [InlineData("Storage_AdBreakActive", Trouble.Held, Moment.LevelOpens)]
    [InlineData("Preferences/remove-ads.prefs", Trouble.Held, Moment.Start)]
    public void A_file_in_trouble_for_a_moment_costs_nothing_later(string file, Trouble trouble, Moment moment)
    {
        var trial = InFolderAfter(level: 5, static () =>
        {
            var group = new LevelLayerGroup();
            group.Active();
            LevelLayerGroupStorage.Shared.Save(group);
            CoreAssets.AdBreakActiveTask.Save(false);
            AdvertiserRemover.RemoveAdsMarked();
        }, static folder => new MomentTrial(folder));
        Assert.Empty(trial.Run(file.Replace('/', Path.DirectorySeparatorChar), trouble, moment));
    }

    [Fact]
    public void A_count_of_starts_that_cannot_be_read_makes_nobody_a_new_player()
    {
        using var game = Playthrough.AtHome(level: 12);
        var gold = game.Player.QueryItemCount(ItemNames.GoldCoins);
        game.ExpectError(Store.AppUsageKey);
        // The file is opened after the game has closed and with FileShare.None, so the starting
        // game cannot open it. The handle is let go only once the home scene is reached, which is
        // why it is declared out here and disposed by the using below.
        FileStream? hold = null;
        game.Restart(whileClosed: () => hold = File.Open(game.PathOf(Store.AppUsageKey), FileMode.Open, FileAccess.Read, FileShare.None));
        using (hold)
            game.RunUntilScene("Home");
        Assert.Equal(gold, game.Player.QueryItemCount(ItemNames.GoldCoins));
    }

    /// <summary>
    /// Plays in a fresh temporary folder and returns what prepare makes of it. The finally block
    /// deletes the folder before the caller gets the result, so prepare must take in all it needs
    /// from the folder before it returns.
    /// </summary>
    private static T InFolderAfter<T>(int level, Action play, Func<string, T> prepare)
    {
        var folder = Directory.CreateTempSubdirectory("vantrel-sound-");
        try
        {
            // This inner using closes the game before prepare reads the folder, so prepare sees
            // the files as they are after the closing; Run lets the game go on for a while after
            // play.
            using (var game = Playthrough.AtHome(level, new() { DataDirectory = folder.FullName }))
            {
                play();
                game.Run(2);
            }

            return prepare(folder.FullName);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("""{"mainGameLevel":-3}""")]
    public void A_profile_without_a_valid_level_is_set_aside_and_a_new_one_begins(string profile)
    {
        using var game = Playthrough.AtHome(level: 12);
        var path = game.PathOf(Store.PlayerKey);
        game.ExpectError("set aside");
        game.Restart(whileClosed: () => File.WriteAllText(path, profile));
        game.RunUntilScene("Home");

        // The rejected text has to survive unchanged under the damaged ending, while the player
        // counts from level 1 and no longer from 12.
        Assert.Equal((1, profile), (game.Player.MainGameLevel, File.ReadAllText(path + Files.DamagedEnding)));
        game.EnterLevel();
    }

    [Fact]
    public void A_damaged_table_of_ads_is_made_anew_at_the_next_start()
    {
        using var game = Playthrough.AtHome(level: 12);
        var path = game.PathOf(DatabaseHandler.FileName);
        game.Restart(whileClosed: () => File.WriteAllText(path, new string('?', 4096)));
        // The set-aside copy shows that the damage was noticed in this start; the table is queried
        // only after one more restart.
        game.RunUntil(() => File.Exists(path + Files.DamagedEnding));

        game.Restart();
        game.RunUntilScene("Home");
        var answer = DatabaseHandler.SInstance.FindHighestValueAdFillRecordFromRecentNAsync(default, 1);
        game.RunUntil(() => answer.IsCompleted);
        // IsCompleted is also true for a failed task. Reading Result then throws, so a failed
        // query fails the test just as a negative value does.
        Assert.True(answer is { Result: >= 0 });
    }
}

/*
 * Tests the stored player profile: its file format, how damaged or older files are read, and the
 * rules for items, results and chest rewards. Most loading tests write JSON to the save path and
 * only then touch Player, because the profile is loaded at its first use. Loading also repairs and
 * settles what it finds, so the assertions cover the profile as well as the box counts in Prefs.
 * The host provides files, preferences and the clock for each test.
 */
using System.Text.Json.Nodes;
using Vantrel.Content.Tables;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;

namespace Vantrel.Game.Tests.Model;

public sealed class ProfileTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public ProfileTests() => DataTables.Register();

    public void Dispose() => _host.Dispose();

    private static string SavePath => Files.PathOf("Storage_Player");

    /// <summary>
    /// Reading this loads the profile if that has not happened yet, so a test must write its save
    /// file first.
    /// </summary>
    private static Player Player => Director.Instance.Store.Player;

    [Fact]
    public void A_new_profile_is_written_at_the_first_commit_in_the_stored_format()
    {
        Assert.Matches(@"^Player\d{8}$", Player.NickName);
        // The profile exists in memory, but reading it or changing the name writes nothing;
        // CommitPlayer does.
        Assert.False(File.Exists(SavePath));
        Player.NickName = "Ada";

        Director.Instance.Store.CommitPlayer();

        static string Chest(int total) =>
            $$"""{"totalValue":{{total}},"unlockedValue":0,"extraCount":0,"migrated":false,"lastAddedValue":{{total}}}""";
        var expected = $$"""
            {"nickName":"Ada","mainGameLevel":1,"currentMainLevelAttempts":0,"currentMainLevelFailTimes":0,
            "levelChest":{{Chest(1)}},"starChest":{{Chest(0)}},"starChestProgress":{{Chest(0)}},"packChest":{{Chest(1)}},
            "items":[0,0,0,0,0,150,0],"freeitems":[0,0,0,0,0,0,0],"packIds":[-1],"lastFewAveragePairMatchTime":[],"lastFewGameResults":[],
            "maxCombo":0,"fastestAveragePairMatchTime":-1,"wizardHatLevel":0,"wizardHatStreak":0,"mainLevelLayer":"","winStreak":0,
            "unSavedGoldCount":0,"lastStarChestLevel":0,"migrateData48":false}
            """;
        // The file is a single line. The line breaks are there for the reader and are taken out
        // before comparing, so order and spelling of the fields must match exactly.
        Assert.Equal(expected.ReplaceLineEndings(""), File.ReadAllText(SavePath));
    }

    /// <summary>
    /// A file cut off in the middle may still hold something worth saving, so it moves to ".bad".
    /// An empty one has nothing to keep. Either way the save path is free and the new profile
    /// starts at level 1.
    /// </summary>
    [Theory]
    [InlineData("""{"nickName":"Ada","mainGameLe""", true)]
    [InlineData("", false)]
    public void A_cut_off_file_is_kept_beside_a_new_profile_and_an_empty_one_is_deleted(string text, bool isKept)
    {
        File.WriteAllText(SavePath, text);

        Assert.Equal(1, Player.MainGameLevel);
        Assert.False(File.Exists(SavePath));
        Assert.Equal(isKept ? text : null, File.Exists(SavePath + ".bad") ? File.ReadAllText(SavePath + ".bad") : null);
    }

    /// <summary>
    /// With 1000 required, 300 stars are kept, but 1200 have filled the chest, so they go to 0 and
    /// the box count becomes 1. The same 1200 stay when 1500 are required.
    /// </summary>
    [Theory]
    [InlineData(300, 10, 300, 1000)]
    [InlineData(1200, 10, 0, 1000)]
    [InlineData(1200, 40, 1200, 1500)]
    [InlineData(1140, 42, 0, 1500)]
    public void Stars_survive_a_load_unless_their_chest_was_ready(int stars, int lastChestLevel, int kept, int required)
    {
        File.WriteAllText(SavePath, $$"""
            {"mainGameLevel":42,"starChestProgress":{"totalValue":{{stars}}},"lastStarChestLevel":{{lastChestLevel}}}
            """);

        Assert.Equal((kept, required), (Player.StarChestProgress.OverflowValue, Player.StarChestProgress.UnlockRequired));
        Assert.False(Player.StarChestProgress.CanUnlock);
        // The count rises exactly when the stars were cleared, so a chest is neither lost nor
        // counted twice.
        Assert.Equal(kept == 0 ? 1 : 0, Prefs.Default.GetInt("star-BoxCount", 0));
        Assert.False((bool)JsonNode.Parse(Json.Write(Player))!["migrateData48"]!);
    }

    [Theory]
    [InlineData(5000, 21, 0, 3)]
    [InlineData(25, -5000, 0, 3)]
    [InlineData(31, 21, 5000, 27)]
    public void Impossible_numbers_close_no_more_level_chests_than_the_level_can_have_earned(int points, int spent, int extra, int most)
    {
        // Each row spoils another field: too many points, a negative amount spent, too large an
        // extra count. The total must come back between 25 and 31 for level 25, and the box count
        // may not pass the row's limit.
        File.WriteAllText(SavePath, $$$"""
            {"mainGameLevel":25,"levelChest":{"totalValue":{{{points}}},"unlockedValue":{{{spent}}},"extraCount":{{{extra}}}}}
            """);

        Assert.InRange(Player.LevelChest.TotalValue, 25, 31);
        Assert.InRange(Prefs.Default.GetInt("level-BoxCount", 1), 1, most);
    }

    [Fact]
    public void An_older_profile_grows_to_the_item_table_and_its_ready_level_chests_are_closed()
    {
        // This save has five items and no free counts, fewer than the table now holds. The lists
        // must grow on loading, or the item added below would have no place.
        File.WriteAllText(SavePath, """
            {"mainGameLevel":25,"items":[4,0,0,0,9],"freeitems":[],
             "levelChest":{"totalValue":25},"packChest":{"totalValue":25,"extraCount":-2}}
            """);

        Assert.True(Player.AddItem(ItemNames.Power, 2) && Player.AddItemFreeCount(ItemNames.Power, 1));
        Assert.Equal((9, 2), (Player.QueryItemCount(ItemNames.BoxAdder), Player.QueryItemCount(ItemNames.Power)));
        // Of the 25 points 21 went into chests that were ready, which leaves 4 towards the next
        // one at 10.
        Assert.Equal((21, 10, 4), (Player.LevelChest.UnlockedValue, Player.LevelChest.UnlockRequired, Player.LevelChest.OverflowValue));
        Assert.Equal(0.3f, Player.PackChest.Progress);
    }

    /// <summary>
    /// One free copy covers a use of one, and the paid five stay. Without free copies a paid one
    /// goes, and the result is true. With two of each, a use of three fits neither pile alone, so
    /// it is refused and nothing changes.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 1, 0, 5, false)]
    [InlineData(0, 5, 1, 0, 4, true)]
    [InlineData(2, 2, 3, 2, 2, false)]
    public void Free_copies_are_used_first_and_never_mixed_with_paid_ones(
        int free, int paid, int used, int freeLeft, int paidLeft, bool isCharged)
    {
        var item = Player.QueryItem(ItemNames.Magnifier)!;
        Player.SetItemFreeCount(item.Name, free);
        Player.AddItem(item.Name, paid);

        // True means that paid copies were taken. False can stand for a free use as well as a
        // refusal, so the counts below tell the two apart.
        Assert.Equal(isCharged, Player.ConsumeItem(item.Name, used));
        Assert.Equal((freeLeft, paidLeft), (item.FreeCount, item.Count));
        // Names are matched by case, so the lower-case spelling finds no item and both calls are
        // refused.
        Assert.False(Player.AddItem("magnifier", 1) || Player.ConsumeItem("magnifier", 0));
    }

    [Fact]
    public void A_loss_takes_the_hat_and_only_ten_results_are_remembered()
    {
        for (var win = 0; win < 10; win++)
        {
            Player.RecordGameResult(GameResults.Won);
            Player.AddWizardHatLevel();
        }

        // The hat level stops at 3 while the streak goes on counting all ten wins.
        Assert.Equal((3, 10), (Player.WizardHatLevel, Player.WizardHatStreak));
        Player.RecordGameResult(GameResults.OutOfBox);
        Assert.Equal((0, 0, 1), (Player.WizardHatLevel, Player.WizardHatStreak, Player.CurrentMainLevelFailTimes));
        // Eleven results were recorded. The newest, 3 for the loss, stands first, and the oldest
        // win has dropped out.
        Assert.Equal([3, .. Enumerable.Repeat(1, 9)], Player.LastFewGameResults);
    }

    [Fact]
    public void A_player_counts_as_active_until_the_day_ends()
    {
        var usage = new AppUsage();
        usage.AppOpen();
        usage.DailyActive();

        // Writing and reading back stands for a restart of the app on the same day: it is no
        // longer the first opening, but the day's activity is kept.
        var reloaded = Json.Read<AppUsage>(Json.Write(usage))!;
        reloaded.AppOpen();
        Assert.Equal((true, false, true), (usage.IsFirstOpen, reloaded.IsFirstOpen, reloaded.IsDailyActive));
        _host.Time.Advance(TimeSpan.FromHours(13));
        _host.Step();
        Assert.False(reloaded.IsDailyActive);
    }

    [Theory]
    [InlineData(true, 12, 1, "BoxAdder Magnifier")]
    [InlineData(true, 19, 2, "Power")]
    [InlineData(true, 19, 3, "GoldCoins")]
    [InlineData(true, 12, -1, "BoxAdder Magnifier")]
    [InlineData(false, 30, 1, "Agitator BoxAdder Magnifier")]
    [InlineData(false, 30, -1, "GoldCoins")]
    [InlineData(false, 4, 1, "GoldCoins")]
    public void Chests_take_turns_with_their_tables_and_hold_only_what_is_unlocked(bool isLevelChest, int level, int count, string names)
    {
        // A hundred draws give each item in a table ample chance to turn up, so an item missing
        // from the table shows as well as one too many. The names in the rows must be in sorted
        // order, because the draws are sorted before comparing.
        var drawn = Enumerable.Range(0, 100).Select(_ => Items.RandomReward(isLevelChest, level, isFirst: false, count).Reward.ItemName);
        Assert.Equal(names.Split(' '), drawn.Distinct().Order());
    }

    [Fact]
    public void A_reward_panel_leads_with_the_booster_that_the_level_unlocks()
    {
        // Level 15 unlocks the Agitator, so it must lead all fifty panels.
        var panels = Enumerable.Range(0, 50).Select(_ => Items.RandomReward(3, 15).ToArray()).ToArray();
        Assert.All(panels, rewards => Assert.Equal(ItemNames.Agitator, rewards[0].ItemName));
        // The other two rewards are free to repeat. Over the fifty panels one, two and three
        // different rewards must each occur at least once.
        Assert.Equal([1, 2, 3], panels.Select(rewards => rewards.Distinct().Count()).Distinct().Order());
    }
}

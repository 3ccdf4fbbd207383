/*
 * Execute runs Launch, waits a moment, then commits the app usage on which RecordOpen counted the
 * open. Launch records the open, sets up the watchers that report user properties and newly filled
 * chests, starts the advertiser, and ends with the nickname and the chest migration. The player's
 * level is watched once, and that one value serves the hint check, the analytics and the
 * advertiser.
 */
using R3;
using Vantrel.Game.Ads;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Debugging;
using Vantrel.Game.Debugging.Ball;
using Vantrel.Game.Lives;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>The first loading task: counts the open, greets a new player, and starts what watches the profile for the whole run.</summary>
public sealed class InitApplicationTask : ILoadingTask
{
    private const float SettlingSeconds = 1;

    private static readonly HostLocal<bool> _isLaunched = new(() => false);

    /// <summary>
    /// Launch runs to its end before the first await, so its own steps are over when 0.8 is
    /// reported. If it throws, the usage commit is not reached.
    /// </summary>
    public async Task Execute(IProgress<float> progress)
    {
        Launch();
        progress.Report(0.8f);
        await Wait.Seconds(SettlingSeconds);

        // By now the other tasks have done what only a first open brings. A start that is cut off before is not counted.
        Director.Instance.Store.CommitAppUsage();
        progress.Report(1);
    }

    /// <summary>Does its work once in a run.</summary>
    public static void Launch()
    {
        if (_isLaunched.Value)
            return;
        // Set before the work, so a later call returns at once even if this one throws halfway.
        _isLaunched.Value = true;

        var store = Director.Instance.Store;
        RecordOpen(store);
        var level = Frames.Watch(() => store.Player.MainGameLevel).ToValue();
        // An equality test, so a player already past that level does not get the hint switched on
        // here.
        if (level.Value == UnlockLevels.WizardHat)
            UIPreferences.NeedTipWizardHat = true;
        WatchUserProperties(store, level);
        WatchChest(() => store.Player.LevelChest, "level_chest_achieve");
        WatchChest(() => store.Player.StarChestProgress, "star_chest_achieve");

        Advertiser.Instance.SetPlayerMainLevel(level).Run();
        if (Utility.IsInnerDebug)
            Assets.InstantiateAsync(DebugFloatingBall.Address).Detach();
        HandleNickName(store.StorablePlayer);
        ChestMigration.MigrateChestData(store);
    }

    private static void RecordOpen(Store store)
    {
        store.AppUsage.AppOpen();
        if (store.IsFirstOpen)
            GreetNewPlayer();
        Tracker.SendEvent("app_open", Tracker.CurrentTime, Tracker.CurrentWeek);
    }

    private static void GreetNewPlayer()
    {
        Tracker.SendEvent("app_first_open");

        PowerManager.Instance.SendLifeGetForNewUser();
        // The total adds the gift to the shown count, so it is right only while that count does
        // not yet include the gift. A shown count of 0 reports WelcomeGold itself.
        var gold = ReactStore.Store.Instance.Player.Gold.Count.Value + Store.WelcomeGold;
        Tracker.SendEvent(
            "coin_get", Tracker.CurrentLevelId, Tracker.GetSceneParams("newUser"), ("amount", Store.WelcomeGold), ("current", gold));
    }

    private static void WatchUserProperties(Store store, ReadOnlyValue<int> level)
    {
        Tracker.SetPlayerMainLevel(level);
        Tracker.WatchUserProperty(level, "u_level");
        WatchItem(ItemNames.GoldCoins, "u_coin");
        WatchItem(ItemNames.Magnet, "u_ufo");
        WatchItem(ItemNames.Stopwatch, "u_extra_time");
        WatchItem(ItemNames.Magnifier, "u_hint");
        WatchItem(ItemNames.Agitator, "u_shuffle");
        WatchItem(ItemNames.BoxAdder, "u_box_adder");
        Tracker.WatchUserProperty(Frames.Watch(() => store.Player.MaxCombo), "u_combo");
        Tracker.WatchUserProperty(Frames.Watch(() => store.Player.FastestAveragePairMatchTime), "u_speed");
        Tracker.WatchUserProperty(Frames.Watch(() => store.MagicRaceConductor.MaxRobotId), "u_robot");
        Tracker.WatchUserProperty(Exp16DataTool.Instance.GoldDesireProperty(), "coinGetWill");
        Tracker.WatchUserProperty(Exp16DataTool.Instance.PropDesireProperty(), "toolGetWill");

        PowerManager.Instance.SetPowerCountProperty();
        BundleStorage.SetUserIapValueProperty();
        BundleStorage.SetUserIapTimesProperty();
        AdvertiserRemover.SetRemoveAdFlgUserProperty();
    }

    private static void WatchItem(string itemName, string property) =>
        Tracker.WatchUserProperty(Director.Instance.PlayerMixin.WatchItemCount(itemName)[0], property);

    /// <summary>
    /// Pairwise sets each count against the one before, so the first only gives a baseline and a
    /// falling count sends nothing. Counts of 1, 3, 2 send one event, at the 3, not one per chest.
    /// The chest comes as a function so that it is looked up anew at each check.
    /// </summary>
    private static void WatchChest(Func<Chest> chest, string eventName) => Frames.Watch(() => chest().CanUnlockCount)
        .Pairwise()
        .Where(ready => ready.Current > ready.Previous)
        .Subscribe(_ => Tracker.SendEvent(eventName));

    /// <summary>
    /// A null, empty or blank name is replaced by a generated one, and the commit happens either
    /// way.
    /// </summary>
    public static void HandleNickName(IStorable<Player> storablePlayer)
    {
        if (string.IsNullOrWhiteSpace(storablePlayer.Data.NickName))
            storablePlayer.Data.NickName = Faker.NumberedName();
        storablePlayer.Commit();
    }
}

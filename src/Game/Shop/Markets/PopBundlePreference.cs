/*
 * The archive keeps which pack had the last turn and the day on which each kind of offer was last
 * shown, so these outlast a run. The two flags about the current screen live only in memory and
 * start as false. Whoever calls StartPendingPop must see that PopEnd follows on every path, or the
 * pop-ups that wait for it stay blocked.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Markets;

/// <summary>Paces the offers that open by themselves.</summary>
public static class PopBundlePreference
{
    private const string GoldKey = "last-popped-gold";
    private const string ComebackKey = "last-popped-day";
    private const string BeginnerKey = "last-popped-beginner-day";
    private const string ValuePackPrefix = "BundleType_";

    private static readonly HostLocal<IPreferenceArchive> _storage = new(() => Archives.GetArchive<IPreferenceArchive>("value-added"));
    private static readonly HostLocal<bool> _isPending = new(() => false);
    private static readonly HostLocal<bool> _isPopInBooster = new(() => false);

    /// <summary>An offer may still open on the home screen, or is open; other pop-ups wait for it.</summary>
    public static bool IsPendingForPop => _isPending.Value;

    /// <summary>The level-start screen has just offered a value pack, so the level offers none.</summary>
    public static bool IsPopInBooster
    {
        get => _isPopInBooster.Value;
        set => _isPopInBooster.Value = value;
    }

    public static bool LastPopGold => _storage.Value.GetBool(GoldKey);
    public static bool IsTodayPoppedComeback => IsToday(ComebackKey);
    public static bool IsTodayPoppedBeginner => IsToday(BeginnerKey);

    public static void StartPendingPop() => _isPending.Value = true;

    public static void PopEnd() => _isPending.Value = false;

    public static void OnGoldPackShown() => _storage.Value.SetBool(GoldKey, true);

    /// <summary>
    /// Gold and pink share one flag, so showing either hands the turn to the other. Comeback packs
    /// call this too.
    /// </summary>
    public static void OnPinkPackShown() => _storage.Value.SetBool(GoldKey, false);

    public static void OnRecallShown() => MarkToday(ComebackKey);

    public static void OnBeginnerShowForExp10GroupBC() => MarkToday(BeginnerKey);

    /// <summary>
    /// Each type has a day of its own: type 3 is kept under "BundleType_3".
    /// </summary>
    public static bool IsValuePackedShownToday(int type) => IsToday(ValuePackPrefix + type);

    public static void MarkValuePackedShown(int type) => MarkToday(ValuePackPrefix + type);

    /// <summary>
    /// Compares day numbers, not elapsed hours: an offer marked on day 100 is free again as soon as
    /// day 101 begins.
    /// </summary>
    private static bool IsToday(string key) => _storage.Value.GetLong(key) == BundleStorage.GetTimeDays();

    private static void MarkToday(string key) => _storage.Value.SetLong(key, BundleStorage.GetTimeDays());
}

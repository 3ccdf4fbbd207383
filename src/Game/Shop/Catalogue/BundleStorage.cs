using System.Globalization;
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Game.Core;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Catalogue;

/// <summary>What the shop remembers between runs: logins, offer times, daily gifts, the turn of each slot, and payments.</summary>
public static class BundleStorage
{
    private const string LoginKey = "KeyLoginTime";
    private const string LastLoginKey = "KeyLastLoginTime";
    private const string StartPrefix = "KeyPrefixBundleStartedTime_";
    private const string DailyFreeKey = "KeyDailyFree";
    private const string VideoDayKey = "KeyVideoFree_day";
    private const string VideoCountKey = "KeyVideoFree_count";
    private const string SlotIdPrefix = "KeyOrderId_home";
    private const string SlotIndexPrefix = "KeyPrefixIndexId_home";
    private const string PayTimesKey = "key_payTimes";
    private const string HighestPriceKey = "KeyPayValue";
    private const string TotalPaidKey = "KeyTotalPayValue";

    /// <summary>A start time at which any offer has long run out. It is not 0, which means that an offer has never started.</summary>
    private const long LongAgo = 1;
    private const long SecondsPerDay = 86_400;

    /// <summary>The limit for the stored total, in case the file is damaged. Nobody pays this much, and it still fits a decimal.</summary>
    private const float MostPaid = 1e9f;

    private static readonly HostLocal<IPreferenceArchive> _archive =
        new(() => Archives.GetArchive<IPreferenceArchive>("bundleStorageCache"));
    private static readonly HostLocal<bool> _disableRecall = new(() => false);

    /// <summary>A comeback bundle was bought in this run.</summary>
    public static bool DisableRecallBundle => _disableRecall.Value;

    private static IPreferenceArchive Archive => _archive.Value;

    private static float TotalPaid => StoredValue.Within(Archive.GetFloat(TotalPaidKey), 0, MostPaid, TotalPaidKey);

    /// <summary>The number of the local day.</summary>
    public static long GetTimeDays()
    {
        var days = Clock.DayNumber;
        Logger.Log($"(now - GLTime).TotalDays = {(Clock.LocalNow - DateTime.UnixEpoch).TotalDays},daysCount = {days} , days = {days}");
        return days;
    }

    public static long GetTimeSeconds() => Clock.UnixSeconds;

    public static void Login()
    {
        Archive.SetLong(LastLoginKey, Archive.GetLong(LoginKey));
        Archive.SetLong(LoginKey, GetTimeDays());
    }

    /// <summary>The days since the login before the latest one.</summary>
    public static long GetDeltaDays() => Archive.GetLong(LastLoginKey) is > 0 and var last ? GetTimeDays() - last : 0;

    public static void DisableRecall(bool disable) => _disableRecall.Value = disable;

    /// <summary>
    /// The Unix second at which the offer started; 0 if it never has. One that lies more than a day ahead, by damage or by a clock that
    /// was wrong, has run out: counted down from there, the offer would never end.
    /// </summary>
    public static long GetBundleStartTime(string bundleId)
    {
        var start = Archive.GetLong(StartPrefix + bundleId);
        return start > GetTimeSeconds() + SecondsPerDay ? LongAgo : start;
    }

    public static void SetBundleStartTime(string bundleId, long seconds) => Archive.SetLong(StartPrefix + bundleId, seconds);

    public static void ForceBundleTimeout(string bundleId) => SetBundleStartTime(bundleId, LongAgo);

    public static long GetDailyFreeGot() => Archive.GetLong(DailyFreeKey, -1);

    public static void OnDailyFreeGot() => Archive.SetLong(DailyFreeKey, GetTimeDays());

    public static int GetVideoFreeCount()
    {
        var today = GetTimeDays();
        if (Archive.GetLong(VideoDayKey) != today)
        {
            Archive.SetInt(VideoCountKey, 0);
            Archive.SetLong(VideoDayKey, today);
        }
        return Archive.GetInt(VideoCountKey);
    }

    public static void IncrementVideoFreeCount() => Archive.SetInt(VideoCountKey, GetVideoFreeCount() + 1);

    public static string? GetShopBundleId(int order) => Archive.GetText(SlotIdPrefix + order);

    public static void SetShopBundleId(int order, string bundleId) => Archive.SetText(SlotIdPrefix + order, bundleId);

    public static int GetShopBundleIndex(int order) => Archive.GetInt(SlotIndexPrefix + order, -1);

    public static void SetShopBundleIndex(int order, int index) => Archive.SetInt(SlotIndexPrefix + order, index);

    public static int GetPayTimes() => Archive.GetInt(PayTimesKey);

    /// <summary>Counts and reports a payment, and answers how many there have been.</summary>
    public static int OnPaySuccess(float price)
    {
        var count = GetPayTimes() + 1;
        Archive.SetInt(PayTimesKey, count);
        Tracker.SendEvent("pay_times", ("count", count));
        if (price > Archive.GetFloat(HighestPriceKey))
        {
            Archive.SetFloat(HighestPriceKey, price);
            Tracker.SendEvent("pay_single_max", ("price", PriceText((decimal)price)));
        }
        return count;
    }

    public static void AddUserIapValue(float price) => Archive.SetFloat(TotalPaidKey, TotalPaid + price);

    public static void SetUserIapTimesProperty() =>
        Tracker.SetUserProperty("iapPurchaseTime", GetPayTimes().ToString(CultureInfo.InvariantCulture));

    public static void SetUserIapValueProperty() => Tracker.SetUserProperty("iapValue", PriceText((decimal)TotalPaid));

    internal static string PriceText(decimal price) => price.ToString("F2", CultureInfo.InvariantCulture);
}

using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop;

/// <summary>Knows whether ads are removed, and makes the offer to remove them after the second interstitial of a day.</summary>
public static class AdvertiserRemover
{
    private const string RemovedKey = "key_remove_ads";
    private const string DayKey = "key_trigger_inter_daily";
    private const string CountKey = "key_interstitial";
    private const string WindowStartKey = "key-last-startedTime";
    private const int OfferingInterstitial = 2;
    private const int WindowSeconds = 7200;

    private static readonly HostLocal<HashSet<string>> _bundleIds = new(() => []);
    private static readonly HostLocal<IPreferenceArchive> _storage = new(Open);

    public static bool IsRemovedAds => Storage.GetBool(RemovedKey);

    /// <summary>The offer stands from the first time that it was made until one of its bundles is bought.</summary>
    public static bool IsEnable => WindowStart > 0 && !_bundleIds.Value.Any(PurchaseClient.IsPurchased);

    /// <summary>
    /// The seconds left of the offer's countdown. Reading it restarts a countdown that has run out. It is 0 in the second of a
    /// restart, and before the first offer.
    /// </summary>
    public static long DeltaTime
    {
        get
        {
            if (WindowStart <= 0)
                return 0;
            var now = BundleStorage.GetTimeSeconds();
            if (now - WindowStart is >= 1 and < WindowSeconds)
                return WindowStart + WindowSeconds - now;
            WindowStart = now;
            return 0;
        }
    }

    /// <summary>
    /// The Unix second at which the countdown began; 0 before the first offer. Reading it restarts a countdown that has run out.
    /// </summary>
    public static long TimerStartedTime
    {
        get
        {
            var now = BundleStorage.GetTimeSeconds();
            if (WindowStart > 0 && now - WindowStart is < 1 or > WindowSeconds)
                WindowStart = now;
            return WindowStart;
        }
    }

    private static IPreferenceArchive Storage => _storage.Value;

    private static long WindowStart
    {
        get => Storage.GetLong(WindowStartKey);
        set => Storage.SetLong(WindowStartKey, value);
    }

    public static void Install() => Advertiser.SetRemovalCheck(static () => IsRemovedAds);

    /// <summary>
    /// Opens the archive and starts counting interstitials. This happens at the first check whether ads are removed, which comes
    /// before every interstitial, so none is missed.
    /// </summary>
    private static IPreferenceArchive Open()
    {
        Broker.Default.Subscribe<InterstitialCompleteMessage>(OnTriggerInterstitial);
        return Archives.GetArchive<IPreferenceArchive>("remove-ads");
    }

    /// <summary>Notes a bundle of the catalogue that removes ads.</summary>
    public static void CollectBundle(string bundleId)
    {
        _bundleIds.Value.Add(bundleId);
        if (!IsRemovedAds && PurchaseClient.IsPurchased(bundleId))
            RemoveAdsMarked();
    }

    public static void RemoveAdsMarked()
    {
        Storage.SetBool(RemovedKey, true);
        SetRemoveAdFlgUserProperty();
    }

    public static void SetRemoveAdFlgUserProperty() => Tracker.SetUserProperty("removeAds", IsRemovedAds ? "1" : "0");

    /// <summary>Whoever asked for the interstitial goes on at once, or when the offer has closed.</summary>
    private static void OnTriggerInterstitial(InterstitialCompleteMessage message)
    {
        var isOffered = false;
        Log.Guard(() => isOffered = OfferIfDue(closed: () => message.Source.TrySet()));
        if (!isOffered)
            message.Source.TrySet();
    }

    private static bool OfferIfDue(Action closed)
    {
        if (!CountInterstitial(SceneWatcher.Default.SceneChangePreparing))
            return false;
        StartCountdown();
        Router.Current.Push(new RouteLocation(RemoveADBundleController.Path, closed));
        return true;
    }

    /// <summary>Makes the offer stand. A countdown that runs already goes on.</summary>
    public static void StartCountdown()
    {
        if (TimerStartedTime <= 0)
            WindowStart = BundleStorage.GetTimeSeconds();
    }

    /// <summary>
    /// Counts an interstitial, and answers whether the offer is due. The one that would bring the offer is not counted if the offer
    /// cannot be made now, because the scene is about to change or the store's products are missing.
    /// </summary>
    private static bool CountInterstitial(bool sceneChangePreparing)
    {
        var today = BundleStorage.GetTimeDays();
        var count = Storage.GetInt(CountKey);
        if (Storage.GetLong(DayKey) != today)
        {
            Storage.SetLong(DayKey, today);
            count = 0;
        }
        if (count > OfferingInterstitial || count > 0 && sceneChangePreparing)
            return false;
        if (count <= 0 || PurchaseClient.FetchedSuccess)
            Storage.SetInt(CountKey, ++count);
        return count == OfferingInterstitial;
    }
}

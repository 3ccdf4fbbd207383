using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing;
using Vantrel.Framework.Purchasing.Products;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop;

/// <summary>Sells bundles for nothing, for gold or for money, fetches the store's products, and restores purchases.</summary>
public static class PurchaseClient
{
    private const string RemoveAdsId = "60";
    private const string RemoveAdsPackId = "55";

    private static readonly HostLocal<State> _state = new(() => new State());

    /// <summary>Grants the goods of the bundle with that id, and answers whether all have arrived.</summary>
    public static event Func<IReadOnlyList<Goods>, string, bool> DistributeChannel
    {
        add => _state.Value.Distribute += value;
        remove => _state.Value.Distribute -= value;
    }

    /// <summary>Takes that much gold, or answers that there is too little.</summary>
    public static event Func<int, bool> ConsumeGoldChannel
    {
        add => _state.Value.ConsumeGold += value;
        remove => _state.Value.ConsumeGold -= value;
    }

    /// <summary>
    /// Raised before the goods of a purchase from an earlier run are granted. The screen that sold it is gone, so listeners do here
    /// what that screen would have done.
    /// </summary>
    public static GameEvent<Bundle> Restoring => _state.Value.Restoring;

    /// <summary>While this is false nothing can be sold for money.</summary>
    public static bool FetchedSuccess => _state.Value.FetchedSuccess;
    public static int IapInitializedCount => _state.Value.Attempts;
    public static int FailureCount => _state.Value.Failures;

    /// <summary>Ends with the fetch at the start of the game, whatever its outcome.</summary>
    public static Task FirstFetchedCompletion => _state.Value.FirstFetch.Wait();

    private static IPurchasing Client =>
        D.Resolve<IPurchasing>() ?? throw new InvalidOperationException("The shop needs the purchasing module and its settings.");

    public static async Task Initialize()
    {
        _state.Value.Attempts++;
        SceneWatcher.Default.Start();
        BundleStorage.Login();
        if (!await BundleManager.Default.Initialize())
            _state.Value.FirstFetch.TrySet();
        BundleManager.Default.FindMatchedComeback()?.StartBundleTimeNeeded();
    }

    /// <summary>Records a login again, so that the comeback offers also work in a game that is left running for days.</summary>
    public static void KeepAlive()
    {
        BundleStorage.Login();
        if (BundleManager.Default.FindMatchedComeback() is not { } comeback)
            return;
        comeback.StartBundleTimeNeeded();
        BundleStorage.DisableRecall(false);
    }

    public static void FetchPurchases() => FetchFirst().Detach();

    private static async Task FetchFirst()
    {
        try
        {
            await Fetch(isRefresh: false);
        }
        finally
        {
            _state.Value.FirstFetch.TrySet();
        }
    }

    public static Task Refresh()
    {
        _state.Value.Attempts++;
        return Fetch(isRefresh: true);
    }

    private static async Task Fetch(bool isRefresh)
    {
        var state = _state.Value;
        state.FetchedSuccess = false;
        string? failure = null;
        if (await Client.InitTask != InitResult.Success)
            failure = "Config failed";
        else if (await Client.FetchProductsAsync() != FetchResult.Success)
            failure = "Fetch failed";
        if (failure is not null)
        {
            Tracker.SendEvent("iap_initialize_failed", ("num_failures", ++state.Failures), ("error_msg", failure));
            return;
        }
        if (isRefresh)
            state.Attempts++;
        BundleManager.Default.UpdateBundleInfo(Client.AvailableProducts);
        await Restore();
        state.FetchedSuccess = true;
        RemoveAdsMessage.Default.Publish();
        Tracker.SendEvent("iap_initialized", ("num_attempt", state.Attempts));
    }

    public static async Task Restore() => (await Client.RestorePurchases()).ProcessEachPurchase(RestoreOne);

    private static RestoreProcessResult RestoreOne(IProduct? product, RestorePurchasesResult result)
    {
        Logger.Log($"Restore product {product?.Id} from result->{result}");
        if (product?.Id is RemoveAdsId or RemoveAdsPackId)
            Distribute(FindRestored(RemoveAdsId));

        if (product is null || result != RestorePurchasesResult.Success)
            return RestoreProcessResult.Failed;
        return product.IsAcknowledged ? RestoreProcessResult.Complete : RestoreUnconfirmed(product);
    }

    /// <summary>
    /// Grants a purchase that was paid for but never confirmed to the store, because the game ended or its goods could not be
    /// saved. Answering <see cref="RestoreProcessResult.Complete"/> confirms it.
    /// </summary>
    private static RestoreProcessResult RestoreUnconfirmed(IProduct product)
    {
        if (FindRestored(product.Id) is not { } bundle)
            return RestoreProcessResult.Failed;
        if (PaidGoods.Owed(bundle, product).Length > 0)
        {
            Restoring.Invoke(bundle);
            EndOffer(bundle);
        }
        if (!PaidGoods.Grant(bundle, product))
            return RestoreProcessResult.Failed;
        Confirmations.Await(product);
        return PaidGoods.TrySave(bundle) ? RestoreProcessResult.Complete : RestoreProcessResult.Pending;
    }

    /// <summary>Ends the offer that was bought. If the player has been away since, the same pack may be on offer anew, and stays.</summary>
    private static void EndOffer(Bundle bundle)
    {
        var isNew = bundle.IsComeback && BundleFilters.IsFiltered(bundle.Category);
        if (bundle.LimitedTime > 0 && !isNew)
            BundleStorage.ForceBundleTimeout(bundle.ProductId);
    }

    private static Bundle? FindRestored(string bundleId)
    {
        var bundle = BundleManager.Default.GetBundle(bundleId);
        if (bundle is null)
            Logger.LogError($"The restored bundle \"{bundleId}\" is not in the catalogue.");
        return bundle;
    }

    /// <summary>Sells the bundle. The callback hears once whether its goods were granted.</summary>
    public static void StartPurchase(int level, string? scene, Bundle? bundle, Action<bool> callback)
    {
        if (bundle is null)
            callback(false);
        else if (bundle.Currency == Currency.Money)
            SellForMoney(level, string.IsNullOrEmpty(scene) ? "null-set" : scene, bundle, callback).Detach();
        else if (bundle.Currency == Currency.Coin)
            SellForGold(bundle, callback);
        else
            Report(Distribute(bundle), callback);
    }

    private static async Task SellForMoney(int level, string scene, Bundle bundle, Action<bool> callback)
    {
        var events = new PurchaseEvents(level, scene, bundle);
        events.Clicked();
        var processor = await Client.InitiatePurchaseAsync(bundle.ProductId, scene);
        var paid = processor.InitiatePurchaseResult == InitiatePurchaseResult.Paid;
        var product = Client.GetProduct(bundle.ProductId);
        var granted = paid && PaidGoods.Grant(bundle, product);
        processor.ProcessPurchase(!granted ? PurchaseProcessingResult.Failed
            : PaidGoods.TrySave(bundle) ? PurchaseProcessingResult.Complete : PurchaseProcessingResult.Pending);
        if (granted && product is not null)
            Confirmations.Await(product);
        Report(granted, callback);
        if (granted)
            events.Succeeded(product);
        else
            events.Failed(paid ? "DistributeFailed" : processor.InitiatePurchaseResult.ToString());
    }

    private static void SellForGold(Bundle bundle, Action<bool> callback)
    {
        var granted = ConsumeGold((int)bundle.Price) && Distribute(bundle);
        Report(granted, callback);
        if (granted)
            return;
        Sounder.Play("Boo");
        Router.Current.Push(MarketPageController.Path);
    }

    private static void Report(bool granted, Action<bool> callback)
    {
        callback(granted);
        if (granted)
            BundleChangeMessage.Instance.Publish();
    }

    public static bool Distribute(Bundle? bundle) =>
        bundle is not null && (bundle.Products.Count == 0 || _state.Value.Distribute?.Invoke(bundle.Products, bundle.ProductId) == true);

    public static bool ConsumeGold(int amount) => _state.Value.ConsumeGold?.Invoke(amount) == true;

    public static bool IsPurchased(string productId) => Client.IsPurchased(productId);

    private sealed class State
    {
        public readonly Completion FirstFetch = new();
        public readonly GameEvent<Bundle> Restoring = new();
        public Func<IReadOnlyList<Goods>, string, bool>? Distribute;
        public Func<int, bool>? ConsumeGold;
        public bool FetchedSuccess;
        public int Attempts;
        public int Failures;
    }
}

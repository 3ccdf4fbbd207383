/*
 * Translates the purchasing module's requests into billing plug-in calls and awaits their answers.
 * Each operation creates its own callback object, hands it to the plug-in inside Ask and returns
 * the task that Ask gives. Connect comes first; Init then loads product details and purchases and
 * sets the status. Product details arrive through OnLoadData, which writes them into the module's
 * product table, and a purchase needs that metadata to count as available.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>The purchasing module that buys through the billing plug-in.</summary>
public sealed class GooglePurchaseModule : PurchasingModule
{
    protected override IPurchasingService GetRuntimeService() => new GoogleService();
}

/// <summary>The store behind the billing plug-in. Nothing is retried: a failure is reported once.</summary>
internal sealed class GoogleService : ServiceBase<IPurchasingModule>, IPurchasingService,
    IConnectionProcessor, IPaymentProcessor, IQuerySkuDetailProcessor, IQueryPurchaseProcessor, IAcknowledgeProcessor
{
    private readonly GoogleSetting? _setting = D.ResolveSetting<PurchasingSetting>()?.GoogleSetting;
    private readonly IPurchaseController _plugIn = Devices.Get<IPurchaseController>(static () => new StandInStore());

    public string ServiceName => "google_play";
    public override ServiceSetting? ServiceSetting => _setting;
    public override ILogger Logger => field ??= new GoogleLogger(_setting);

    /// <summary>A service that its settings switch off never joins the module, and so has no products to work with.</summary>
    private bool HasJoined => Module is not null;

    private bool IsConnected => HasJoined && _plugIn.IsConnected();

    public Task<Connection> Connect()
    {
        // Without a key the plug-in is not called at all; this also covers missing settings, where
        // _setting is null.
        if (string.IsNullOrWhiteSpace(_setting?.PublicKey))
            return Task.FromResult(new Connection(false, ErrorCode.Unknown));
        var callback = new ConnectionCallback(this);
        return callback.Ask(() => _plugIn.Init(_setting.PublicKey, callback));
    }

    protected override void Init(IPurchasingModule module) => InitAsync().Detach();

    private async Task InitAsync()
    {
        // The three queries run side by side. Consumable stands for all one-time products here,
        // since everything but a subscription is queried as in-app.
        await Task.WhenAll(
            QueryProductsAsync(),
            QueryPurchasesAsync(ProductType.Consumable),
            QueryPurchasesAsync(ProductType.Subscription));
        // Only the connection decides the status; failed queries do not, as their results are
        // ignored.
        SetStatus(IsConnected ? ServiceStatus.Initialized : ServiceStatus.InitializeFailed);
    }

    private Task<QueryResult> QueryPurchasesAsync(ProductType type)
    {
        var callback = new QueryPurchaseCallback(this);
        return callback.Ask(() => _plugIn.QueryPurchases(type == ProductType.Subscription ? SkuType.Subs : SkuType.InApp, callback));
    }

    public Task<QueryResult> QueryProductsAsync(IEnumerable<IProductDefinition>? definitions = null) =>
        QueryProductDetailsAsync(definitions);

    private Task<QueryResult> QueryProductDetailsAsync(IEnumerable<IProductDefinition>? definitions)
    {
        // Null definitions mean the whole product table, and a service that has not joined gets an
        // empty list. The key is true for subscriptions, so two consumables and one subscription
        // give two groups.
        var ids = (HasJoined ? definitions ?? Module.ProductDict.Values : [])
            .ToLookup(product => product.ProductType == ProductType.Subscription, product => product.Id);
        // Count is the number of groups, so it is zero only when there is nothing to ask for.
        if (ids.Count == 0)
            return Task.FromResult(QueryResult.Failure);
        var callback = new QuerySkuDetailCallback(this);
        // A lookup returns an empty sequence for a missing key, so a side without products becomes
        // an empty array.
        return callback.Ask(() => _plugIn.QueryProductDetails(inAppIds: [.. ids[false]], subscriptionIds: [.. ids[true]], callback));
    }

    /// <summary>
    /// Details for a product that is not in the table are dropped by the null-conditional
    /// assignment.
    /// </summary>
    void IQuerySkuDetailProcessor.OnLoadData(SkuDetails details) => Module.ProductDict.GetValueOrDefault(details.Sku)?.ProductMetadata =
        new ProductMetadata(details.Price, details.Title, details.Description, details.PriceCurrencyCode, details.PriceAmount);

    public async Task<Transaction> OnInitiatePurchaseAsync(IProductDefinition definition)
    {
        if (!IsConnected)
            return new(InitiatePurchaseResult.Disconnect);
        // Missing metadata triggers one query for all products. Availability is checked again
        // afterwards, because a query can succeed without data for this product.
        if (!IsAvailable(definition) && (await QueryProductsAsync() == QueryResult.Failure || !IsAvailable(definition)))
            return new(InitiatePurchaseResult.ProductUnavailable);
        var callback = new PurchaseCallback(this);
        return await callback.Ask(() => _plugIn.PurchaseProduct(definition.Id, callback));
    }

    private bool IsAvailable(IProductDefinition definition) =>
        Module.ProductDict.GetValueOrDefault(definition.Id)?.ProductMetadata is not null;

    public Task<AcknowledgeResult> OnConfirmPurchase(IProduct product)
    {
        // The store finds a purchase by its token, so without one there is nothing to confirm.
        if (string.IsNullOrWhiteSpace(product.TransactionID))
            return Task.FromResult(new AcknowledgeResult(false, ErrorCode.Unknown));
        var callback = new AcknowledgeCallback(this);
        // Consuming a consumable ends its ownership, so it can be bought again. The other types
        // are acknowledged and stay owned.
        return product.ProductType == ProductType.Consumable
            ? callback.Ask(() => _plugIn.ConsumePurchase(product.Id, product.TransactionID, callback))
            : callback.Ask(() => _plugIn.AcknowledgePurchase(product.Id, product.TransactionID, callback));
    }

    public async Task<RestoreTransaction[]> OnRestorePurchaseAsync()
    {
        var callback = new RestorePurchaseCallback(Logger);
        // When not connected, the array holds a single placeholder with the reason instead of
        // being empty.
        return IsConnected ? await callback.Ask(() => _plugIn.RestorePurchases(callback)) : [new(RestorePurchasesResult.DisConnect)];
    }

    public bool IsSubscribed(IProductDefinition definition) => _plugIn.IsSubscriptionValid(definition.Id);
}

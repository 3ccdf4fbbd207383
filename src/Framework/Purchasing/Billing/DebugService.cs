/*
 * Imitates a store so that purchasing can run without a real one. Init starts a product query in
 * the background, whose result sets the service status. A purchase looks the product up in the
 * module, shows the debug panel and waits for the tester's choice. Querying, connecting and
 * confirming all fail while the network is unreachable.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>
/// The internal build's store. It remembers nothing, a test card decides each payment, and it is connected while the network is reachable.
/// </summary>
internal sealed class DebugService : ServiceBase<IPurchasingModule>, IPurchasingService
{
    /// <summary>
    /// Fills in for products that have no metadata in the purchasing setting.
    /// </summary>
    private static readonly ProductMetadata _defaultData =
        new("9.15$", "Latest Product", "This is the latest data obtained from the store.", "USD", 9.15m);

    public string ServiceName => "debug";
    public override ServiceSetting ServiceSetting { get; } = new();
    public override ILogger Logger => field ??= new DebugLogger();

    public async Task<Connection> Connect() => await IsReachableSoon() ? new(true) : new(false, ErrorCode.ServiceUnavailable);

    /// <summary>
    /// Waiting a frame first makes the answer arrive later, as a real store's would, so the status
    /// is set only after Init has returned.
    /// </summary>
    private static async Task<bool> IsReachableSoon()
    {
        await Wait.NextFrame();
        return Network.IsReachable;
    }

    protected override void Init(IPurchasingModule module) => InitAsync().Detach();

    private async Task InitAsync()
    {
        var result = await QueryProductsAsync();
        SetStatus(result == QueryResult.Success ? ServiceStatus.Initialized : ServiceStatus.InitializeFailed);
    }

    public async Task<QueryResult> QueryProductsAsync(IEnumerable<IProductDefinition>? definitions = null)
    {
        if (!await IsReachableSoon())
            return QueryResult.Failure;
        // Null means every product of the module. A definition whose ID the module does not hold
        // is skipped, and the query still succeeds.
        foreach (var definition in definitions ?? Module.ProductDict.Values)
            Module.ProductDict.GetValueOrDefault(definition.Id)?.ProductMetadata =
                Module.PurchasingSetting.Find(definition.Id)?.ProductMetadata ?? _defaultData;
        return QueryResult.Success;
    }

    public async Task<Transaction> OnInitiatePurchaseAsync(IProductDefinition definition)
    {
        if (!Network.IsReachable)
            return new(InitiatePurchaseResult.Disconnect);
        if (!Module.ProductDict.TryGetValue(definition.Id, out var product))
            return new(InitiatePurchaseResult.ProductNotFound);

        var sheet = Assets.Instantiate(Module.PurchasingSetting.DebugStorePanel);
        sheet.KeepAcrossScenes();
        // A template without the panel component gives Unknown at once, since there would be
        // nobody to answer. Either way the sheet is destroyed before the result is returned.
        var transaction = sheet.Get<DebugStorePanel>() is { } panel ? await Ask(panel, product) : new(InitiatePurchaseResult.Unknown);
        sheet.Destroy();
        return transaction;
    }

    /// <summary>
    /// Ties the panel's three outcomes to one completion. A payment gets a new GUID as its token,
    /// so each one differs, and it has no order ID.
    /// </summary>
    private static Task<Transaction> Ask(DebugStorePanel panel, IProduct product)
    {
        var answer = new Completion<Transaction>();
        panel.SetProduct(product)
            .OnPaid(() => answer.TrySet(new(InitiatePurchaseResult.Paid, Guid.NewGuid().ToString())))
            .OnFailed(() => answer.TrySet(new(InitiatePurchaseResult.Unknown)))
            .OnCancel(() => answer.TrySet(new(InitiatePurchaseResult.Cancelled)))
            .Enter();
        return answer.Wait();
    }

    public async Task<AcknowledgeResult> OnConfirmPurchase(IProduct product)
    {
        if (!await IsReachableSoon())
            return new(false, ErrorCode.ServiceUnavailable);
        // Reached only when the network is up, so a failed confirmation marks nothing.
        PurchasingData.MarkIfSubscription(product);
        return new(true);
    }

    /// <summary>
    /// Nothing is remembered, so it reports a single EmptyResult entry, the same form the plug-in's
    /// restore callback uses for no purchases.
    /// </summary>
    public Task<RestoreTransaction[]> OnRestorePurchaseAsync() =>
        Task.FromResult<RestoreTransaction[]>([new(RestorePurchasesResult.EmptyResult)]);

    public bool IsSubscribed(IProductDefinition definition) => false;
}

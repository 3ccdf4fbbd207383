using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing;

/// <summary>
/// Owns the products and one store. It confirms a purchase with the store only after the caller has handed over the goods.
/// </summary>
public abstract class PurchasingModule : ModuleBase, IPurchasing, IPurchasingModule, IPurchaseReceiver, IRestoreReceiver
{
    private readonly OrderedDictionary<string, Product> _products = [];

    public event EventHandler<RevenuePaidEventArgs>? RevenuePaid;

    /// <summary>Missing only in a module that the kernel has refused to register, and that nobody can therefore call.</summary>
    public PurchasingSetting PurchasingSetting { get; } = D.ResolveSetting<PurchasingSetting>()!;
    public override ModuleSetting? ModuleSetting => PurchasingSetting;
    public override ILogger Logger => PurchasingLogger.Instance;
    public IReadOnlyDictionary<string, Product> ProductDict => _products;
    public IReadOnlyCollection<IProduct> Products => _products.Values;
    public IEnumerable<IProduct> AvailableProducts => _products.Values.Where(product => product.ProductMetadata is not null);

    /// <summary>A purchase or a restore is running.</summary>
    public bool IsInitiating { get; private set; }

    private IPurchasingService PurchasingService { get; set; } = null!;
    private AnalysisUtil AnalysisUtil { get; set; } = null!;
    private RevenueExchange RevenueExchange { get; } = new();

    protected override void Init()
    {
        if (PurchasingSetting is not { ProductList.Count: > 0 })
            SetStatus(ModuleStatus.InitializeFailed);
        else if (!InitSucceed)
            InitAsync().Detach();
    }

    private async Task InitAsync()
    {
        if (await Attempt(OpenStore, null) is not { } connection)
        {
            SetStatus(ModuleStatus.InitializeFailed);
            return;
        }
        SetStatus(ModuleStatus.Initialized);
        if (connection.IsConnected)
            AnalysisUtil.SendInitialized();
        else
            AnalysisUtil.SendInitializeFailed(connection.ErrorCode);
        await CheckPaidRevenue();
    }

    private async Task<Connection?> OpenStore()
    {
        foreach (var listed in PurchasingSetting.ProductList)
            _products.Add(listed.Id, new Product(new ProductDefinition(listed.Id, listed.ProductType)));
        PurchasingService = ResolveService();
        AnalysisUtil = new AnalysisUtil(PurchasingService.ServiceName, PurchasingSetting.EventToken);
        var connection = await PurchasingService.Connect();
        PurchasingService.Init(this);
        return connection;
    }

    private IPurchasingService ResolveService() =>
        D.IsInnerDebug && PurchasingSetting.Debug ? new Billing.DebugService() : GetRuntimeService();

    protected abstract IPurchasingService GetRuntimeService();

    /// <summary>Reports the revenues of earlier runs that could not be converted to dollars then, if there is a rate now.</summary>
    private async Task CheckPaidRevenue()
    {
        if (AnalysisUtil.QueryRevenue().Count == 0)
            return;
        await RevenueExchange.FetchExchangeRateAsync();
        Revenue[] pending = [.. AnalysisUtil.QueryRevenue()];
        AnalysisUtil.DeleteRevenue();
        foreach (var revenue in pending)
            PassOnOrKeep(revenue.IsoCurrencyCode ?? "", (decimal)revenue.Value);
        AnalysisUtil.CommitRevenue();
    }

    /// <summary>Reports the revenue in dollars or, without an exchange rate, keeps it for later. Returns whether it was kept.</summary>
    private bool PassOnOrKeep(string currency, decimal amount)
    {
        var dollars = RevenueExchange.Exchange(currency, amount);
        if (dollars is null)
            AnalysisUtil.AddRevenue(currency, amount);
        else
            RevenuePaid?.Invoke(this, new RevenuePaidEventArgs(RevenueExchange.Dollars, dollars.Value));
        return dollars is null;
    }

    /// <summary>A store that throws must not leave its caller waiting, or the module busy, for ever.</summary>
    private async Task<T> Attempt<T>(Func<Task<T>> ask, T onError)
    {
        var result = onError;
        try
        {
            result = await ask();
        }
        catch (Exception error)
        {
            Logger.Error(error);
        }
        await MainThread.Switch();
        return result;
    }

    public IProduct? GetProduct(string productId) => _products.GetValueOrDefault(productId);

    public bool IsPurchased(string productId) => PurchasingData.GetPurchasedCount(productId) > 0;

    public async Task<FetchResult> FetchProductsAsync()
    {
        if (!InitSucceed)
            return FetchResult.Failure;
        var result = await Attempt(() => PurchasingService.QueryProductsAsync(), QueryResult.Failure);
        return result == QueryResult.Success ? FetchResult.Success : FetchResult.Failure;
    }

    public async Task<IPurchaseProcessor> InitiatePurchaseAsync(string productId, string scene)
    {
        if (!InitSucceed)
            return new PurchaseProcessor(InitiatePurchaseResult.NoInitialized, null, this, scene);
        if (IsInitiating)
            return new PurchaseProcessor(InitiatePurchaseResult.ExistingPurchaseInitiating, null, this, scene);
        if (!_products.TryGetValue(productId, out var product))
            return new PurchaseProcessor(InitiatePurchaseResult.ProductNotFound, null, this, scene);

        IsInitiating = true;
        var transaction = await Attempt(
            () => PurchasingService.OnInitiatePurchaseAsync(product),
            new Transaction(InitiatePurchaseResult.Unknown));
        product.Remember(transaction.Id, transaction.OrderId);
        if (transaction.InitiateResult == InitiatePurchaseResult.Paid)
            product.IsAcknowledged = false;
        return new PurchaseProcessor(transaction.InitiateResult, product, this, scene);
    }

    void IPurchaseReceiver.ReceiveProcessingResult(PurchaseProcessingResult result, IProduct? product, string scene)
    {
        IsInitiating = false;
        if (product is null || result is PurchaseProcessingResult.Pending or PurchaseProcessingResult.Failed)
            return;
        ArgumentOutOfRangeException.ThrowIfNotEqual(result, PurchaseProcessingResult.Complete);
        ConfirmPurchase(product, scene).Detach();
        PurchasingData.CountPurchase(product);
    }

    private async Task ConfirmPurchase(IProduct product, string scene)
    {
        var answer = await Confirm(product);
        if (!answer.IsAcknowledged)
        {
            AnalysisUtil.SendPurchaseFailed(scene, product.Id, answer.ErrorCode);
            return;
        }
        AnalysisUtil.SendPurchaseSuccess(scene, product);
        await RevenueExchange.FetchExchangeRateAsync();
        if (PassOnOrKeep(product.IsoCurrencyCode ?? "", product.LocalizedPrice))
            AnalysisUtil.CommitRevenue();
    }

    private async Task<AcknowledgeResult> Confirm(IProduct product)
    {
        var answer = await PurchasingService.OnConfirmPurchase(product);
        _products[product.Id].IsAcknowledged = answer.IsAcknowledged;
        return answer;
    }

    public async Task<IRestoreProcessor> RestorePurchases()
    {
        if (!InitSucceed)
            return new RestoreProcessor([(null, RestorePurchasesResult.NoInitialized)], this);
        if (IsInitiating)
            return new RestoreProcessor([(null, RestorePurchasesResult.ExistingPurchaseRestoring)], this);

        IsInitiating = true;
        List<(IProduct?, RestorePurchasesResult)> entries = [];
        var held = await Attempt(PurchasingService.OnRestorePurchaseAsync, []);
        if (held is [{ RestoreResult: RestorePurchasesResult.Success or RestorePurchasesResult.EmptyResult }, ..])
        {
            // A purchase that the store no longer holds has been confirmed, even if its answer was lost.
            foreach (var product in _products.Values)
                product.IsAcknowledged = true;
        }
        foreach (var owned in held)
        {
            if (!_products.TryGetValue(owned.ProductId, out var product))
                continue;
            product.Remember(owned.Id, owned.OrderId);
            product.IsAcknowledged = owned.IsAcknowledged;
            entries.Add((product, owned.RestoreResult));
        }
        return new RestoreProcessor(entries, this);
    }

    void IRestoreReceiver.ReceiveProcessingResult(RestoreProcessResult result, IProduct? product)
    {
        if (result is RestoreProcessResult.Pending or RestoreProcessResult.Failed)
            return;
        ArgumentOutOfRangeException.ThrowIfNotEqual(result, RestoreProcessResult.Complete);
        ArgumentNullException.ThrowIfNull(product);
        ConfirmPendingPurchase(product);
        PurchasingData.CountPurchase(product);
    }

    /// <summary>Confirms a restored purchase. Its events and revenue are not reported.</summary>
    private void ConfirmPendingPurchase(IProduct product)
    {
        if (InitSucceed && !string.IsNullOrWhiteSpace(product.TransactionID))
            Confirm(product).Detach();
    }

    void IRestoreReceiver.FinishProcess() => IsInitiating = false;
}

using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Earnings;
using Vantrel.Framework.Purchasing.Products;
using Vantrel.Framework.Reporting;

namespace Vantrel.Framework.Purchasing;

/// <summary>Owns the products and one store. It confirms a purchase with the store only after the caller has handed over the goods.</summary>
public abstract class PurchasingModule : ModuleBase, IPurchasing, IPurchasingModule, IPurchaseReceiver, IRestoreReceiver
{
    private readonly OrderedDictionary<string, Product> _products = [];
    private IPurchasingService _service = null!;
    private AnalysisUtil _analysis = null!;
    private RevenueReporter _revenues = null!;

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

    protected override void Init()
    {
        if (PurchasingSetting is not { ProductList.Count: > 0 })
            SetStatus(ModuleStatus.InitializeFailed);
        else if (!InitSucceed)
            InitAsync().Detach();
    }

    private async Task InitAsync()
    {
        if (await Attempt<Connection?>(async () => await OpenStore(), null) is not { } connection)
        {
            SetStatus(ModuleStatus.InitializeFailed);
            return;
        }
        SetStatus(ModuleStatus.Initialized);
        if (connection.IsConnected)
            _analysis.SendInitialized();
        else
            _analysis.SendInitializeFailed(connection.ErrorCode);
        await _revenues.CheckPaidRevenue();
    }

    private async Task<Connection> OpenStore()
    {
        foreach (var listed in PurchasingSetting.ProductList)
            _products.Add(listed.Id, new Product(new ProductDefinition(listed.Id, listed.ProductType)));
        _service = D.IsInnerDebug && PurchasingSetting.Debug ? new TestCards.DebugService() : GetRuntimeService();
        _analysis = new AnalysisUtil(_service.ServiceName, PurchasingSetting.EventToken);
        _revenues = new RevenueReporter(paid => RevenuePaid?.Invoke(this, paid));
        var connection = await _service.Connect();
        _service.Init(this);
        return connection;
    }

    protected abstract IPurchasingService GetRuntimeService();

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

    public async Task<FetchResult> FetchProductsAsync() =>
        InitSucceed && await Attempt(() => _service.QueryProductsAsync(), QueryResult.Failure) == QueryResult.Success ? FetchResult.Success : FetchResult.Failure;

    public async Task<IPurchaseProcessor> InitiatePurchaseAsync(string productId, string scene)
    {
        if (!InitSucceed)
            return new PurchaseProcessor(InitiatePurchaseResult.NoInitialized, null, this, scene);
        if (IsInitiating)
            return new PurchaseProcessor(InitiatePurchaseResult.ExistingPurchaseInitiating, null, this, scene);
        if (!_products.TryGetValue(productId, out var product))
            return new PurchaseProcessor(InitiatePurchaseResult.ProductNotFound, null, this, scene);

        IsInitiating = true;
        var transaction = await Attempt(() => _service.OnInitiatePurchaseAsync(product), new Transaction(InitiatePurchaseResult.Unknown));
        product.Remember(transaction.Id, transaction.OrderId);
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
        var answer = await _service.OnConfirmPurchase(product);
        if (!answer.IsAcknowledged)
        {
            _analysis.SendPurchaseFailed(scene, product.Id, answer.ErrorCode);
            return;
        }
        _analysis.SendPurchaseSuccess(scene, product);
        await _revenues.Report(product.IsoCurrencyCode ?? "", product.LocalizedPrice);
    }

    public async Task<IRestoreProcessor> RestorePurchases()
    {
        if (!InitSucceed)
            return new RestoreProcessor([(null, RestorePurchasesResult.NoInitialized)], this);
        if (IsInitiating)
            return new RestoreProcessor([(null, RestorePurchasesResult.ExistingPurchaseRestoring)], this);

        IsInitiating = true;
        List<(IProduct?, RestorePurchasesResult)> entries = [];
        foreach (var owned in await Attempt(_service.OnRestorePurchaseAsync, []))
        {
            if (!_products.TryGetValue(owned.ProductId, out var product))
                continue;
            product.Remember(owned.Id, owned.OrderId);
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
        if (InitSucceed && !string.IsNullOrWhiteSpace(product.TransactionID))
            _service.OnConfirmPurchase(product).Detach();
        PurchasingData.CountPurchase(product);
    }

    void IRestoreReceiver.FinishProcess() => IsInitiating = false;
}

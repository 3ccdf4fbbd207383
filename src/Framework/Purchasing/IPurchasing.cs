using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing;

/// <summary>In-app purchases. One purchase or restore runs at a time, until the processor that it gave has been answered.</summary>
[API]
public interface IPurchasing
{
    /// <summary>
    /// Raised for every confirmed purchase that was not restored, in US dollars. Without a rate this waits for a later run that has one.
    /// </summary>
    event EventHandler<RevenuePaidEventArgs>? RevenuePaid;

    /// <summary>Success means that the module can be used, not that the store has answered.</summary>
    Task<InitResult> InitTask { get; }
    ReadOnlyValue<ModuleStatus> CurrentStatus { get; }
    IReadOnlyCollection<IProduct> Products { get; }

    /// <summary>The products for which the store has sent its data.</summary>
    IEnumerable<IProduct> AvailableProducts { get; }

    Task<IPurchaseProcessor> InitiatePurchaseAsync(string productId, string scene);
    Task<FetchResult> FetchProductsAsync();
    Task<IRestoreProcessor> RestorePurchases();
    bool IsPurchased(string productId);
    IProduct? GetProduct(string productId);
}

public enum FetchResult { Success, Failure }

public sealed record RevenuePaidEventArgs(string IsoCurrencyCode, decimal Revenue);

/// <summary>The purchasing module, as a store uses it.</summary>
public interface IPurchasingModule : IModule
{
    IReadOnlyDictionary<string, Product> ProductDict { get; }
    PurchasingSetting PurchasingSetting { get; }
}

/// <summary>A store, as the purchasing module uses it. A refusal is a result, not an exception.</summary>
public interface IPurchasingService : IService<IPurchasingModule>
{
    /// <summary>The store's name in analytics events.</summary>
    string ServiceName { get; }

    Task<Connection> Connect();

    /// <summary>Stores the store's data in the products' metadata; in all of them unless some are named.</summary>
    Task<QueryResult> QueryProductsAsync(IEnumerable<IProductDefinition>? definitions = null);

    Task<Transaction> OnInitiatePurchaseAsync(IProductDefinition definition);

    /// <summary>Tells the store that the goods of the product's last purchase were handed over.</summary>
    Task<AcknowledgeResult> OnConfirmPurchase(IProduct product);

    /// <summary>The owned purchases, or one placeholder that says why there are none.</summary>
    Task<RestoreTransaction[]> OnRestorePurchaseAsync();

    bool IsSubscribed(IProductDefinition definition);
}

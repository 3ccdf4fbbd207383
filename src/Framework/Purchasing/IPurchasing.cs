using Vantrel.Framework.Kernel;
using Vantrel.Framework.Kernel.Markers;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing;

/// <summary>In-app purchases. One purchase or restore runs at a time, until the processor that it gave has been answered.</summary>
[API]
public interface IPurchasing
{
    /// <summary>Raised with every confirmed payment, in US dollars.</summary>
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

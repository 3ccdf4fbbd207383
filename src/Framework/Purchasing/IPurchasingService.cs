using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing;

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

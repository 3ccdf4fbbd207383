using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing;

/// <summary>The purchasing module, as a store uses it.</summary>
public interface IPurchasingModule : IModule
{
    IReadOnlyDictionary<string, Product> ProductDict { get; }
    PurchasingSetting PurchasingSetting { get; }
}

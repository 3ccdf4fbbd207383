using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Purchasing;

// INTERIM: the purchasing module's owner completes this and adds PurchasingSetting and the module to FrameworkRegistry.
[API]
public interface IPurchasing
{
    event EventHandler<RevenuePaidEventArgs>? RevenuePaid;
}

public sealed record RevenuePaidEventArgs(string IsoCurrencyCode, decimal Revenue);

using Vantrel.Framework.Purchasing.Billing;

namespace Vantrel.Framework.Purchasing;

/// <summary>The purchasing module that buys through the billing plug-in.</summary>
public sealed class GooglePurchaseModule : PurchasingModule
{
    protected override IPurchasingService GetRuntimeService() => new GoogleService();
}

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>Where the service hears of the plug-in's answers, before whoever awaits them. Every step may be left out.</summary>
internal interface IBillingProcessor
{
    void OnSucceed() { }
    void OnFailed() { }
}

internal interface IConnectionProcessor : IBillingProcessor
{
    void OnDisconnected() { }
}

internal interface IPaymentProcessor : IBillingProcessor
{
    void OnCanceled() { }
}

internal interface IQuerySkuDetailProcessor : IBillingProcessor
{
    void OnLoadData(SkuDetails details);
}

internal interface IQueryPurchaseProcessor : IBillingProcessor
{
    void OnDataLoad(GooglePurchase purchase) { }
}

internal interface IAcknowledgeProcessor : IBillingProcessor;

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>What all answers of the plug-in share. The code is meant to be an <see cref="Products.ErrorCode"/>, but may be any number.</summary>
public interface IBillingCallback
{
    void OnFailed(int code, string message);
}

public interface IConnectionCallback : IBillingCallback
{
    void OnSucceed();
    void OnDisconnected();
}

public interface IQuerySkuDetailCallback : IBillingCallback
{
    void OnLoadData(SkuDetails details);
    void OnSucceed();
}

public interface IPurchaseCallback : IBillingCallback
{
    void OnSucceed(string token, string orderId);
    void OnCanceled();
}

public interface IAcknowledgeCallback : IBillingCallback
{
    void OnSucceed();
}

public interface IQueryPurchaseCallback : IBillingCallback
{
    void OnDataLoad(GooglePurchase purchase);
    void OnSucceed(string skuType);
}

public interface IRestoreCallback : IBillingCallback
{
    void OnLoadData(string[] productIds, GooglePurchase purchase);
    void OnSuccess();
}

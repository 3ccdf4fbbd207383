namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

/// <summary>
/// What all answers of the plug-in share. The code is meant to be an <see cref="Products.ErrorCode"/>, but may be any number.
/// </summary>
public interface IBillingCallback
{
    void OnFailed(int code, string message);
}

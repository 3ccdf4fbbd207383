namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>Where the service hears of the plug-in's answers, before whoever awaits them. Every step may be left out.</summary>
internal interface IBillingProcessor
{
    void OnSucceed() { }
    void OnFailed() { }
}

namespace Vantrel.Framework.Analytics.Records;

/// <summary>An attribution event that carries a sum.</summary>
public sealed record RevenueEvent(string EventToken, double Value, string Currency)
{
    public override string ToString() => $"EventToken: {EventToken}, Value: {Value}, Currency: {Currency}";
}

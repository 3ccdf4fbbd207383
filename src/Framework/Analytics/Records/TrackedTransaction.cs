namespace Vantrel.Framework.Analytics.Records;

/// <summary>A purchase, for attribution.</summary>
public sealed record TrackedTransaction(string TransactionId, string EventToken, double Revenue, string Currency)
{
    public override string ToString() =>
        $"{{TransactionId:{TransactionId}, EventToken:{EventToken}, Revenue:{Revenue}, Currency:{Currency}}}";
}

namespace Vantrel.Framework.Analytics.Records;

/// <summary>An attribution event without money.</summary>
public sealed record EventToken(string Token)
{
    public override string ToString() => $"[Token:{Token}]";
}

/// <summary>A purchase, for attribution.</summary>
public sealed record TrackedTransaction(string TransactionId, string EventToken, double Revenue, string Currency)
{
    public override string ToString() => $"{{TransactionId:{TransactionId}, EventToken:{EventToken}, Revenue:{Revenue}, Currency:{Currency}}}";
}

/// <summary>An attribution event that carries a sum.</summary>
public sealed record RevenueEvent(string EventToken, double Value, string Currency)
{
    public override string ToString() => $"EventToken: {EventToken}, Value: {Value}, Currency: {Currency}";
}

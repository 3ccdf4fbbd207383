namespace Vantrel.Framework.Analytics.Records;

/// <summary>An attribution event without money.</summary>
public sealed record EventToken(string Token)
{
    public override string ToString() => $"[Token:{Token}]";
}

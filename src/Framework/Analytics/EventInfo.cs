using System.Globalization;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics;

/// <summary>An analytics event. A sensitive one is withheld while the player refuses the privacy policy.</summary>
public sealed record EventInfo(string EventName, bool IsSensitivity, IReadOnlyList<EventParameter> Parameters)
{
    public override string ToString() => $"{EventName} => {{{string.Join(',', Parameters)}}}";
}

public sealed record PropertyInfo(string Key, string Value);

public sealed record CrashKey(string Key, string Value);

/// <summary>An attribution event without money.</summary>
public sealed record EventToken(string Token)
{
    public override string ToString() => $"[Token:{Token}]";
}

/// <summary>A purchase, for attribution.</summary>
public sealed record TrackedTransaction(string TransactionId, string EventToken, double Revenue, string Currency)
{
    public override string ToString() =>
        $"{{TransactionId:{TransactionId}, EventToken:{EventToken}, Revenue:{Revenue}, Currency:{Currency}}}";
}

/// <summary>An attribution event that carries a sum.</summary>
public sealed record RevenueEvent(string EventToken, double Value, string Currency)
{
    public override string ToString() => $"EventToken: {EventToken}, Value: {Value}, Currency: {Currency}";
}

/// <summary>
/// A real with a fixed number of decimals. It is sent as text, so that a sum of money keeps exactly those. Nothing in the game uses it.
/// </summary>
public readonly struct FormatDecimal(float value, int decimalCount)
{
    public override string ToString() => value.ToString($"f{decimalCount}", CultureInfo.InvariantCulture);
}

public static class FormatDecimalExtension
{
    public static FormatDecimal ToFormatDecimal(this float value, int decimalCount) => new(value, decimalCount);
}

using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics.Records;

/// <summary>An analytics event. A sensitive one is withheld while the player refuses the privacy policy.</summary>
public sealed record EventInfo(string EventName, bool IsSensitivity, IReadOnlyList<EventParameter> Parameters)
{
    public override string ToString() => $"{EventName} => {{{string.Join(',', Parameters)}}}";
}

public sealed record PropertyInfo(string Key, string Value);

public sealed record CrashKey(string Key, string Value);

using System.Globalization;

namespace Vantrel.Framework.Sdks;

/// <summary>The backend's remote configuration.</summary>
public interface IRemoteConfigSdk
{
    FetchInfo LastFetch { get; }
    IEnumerable<string> Keys { get; }

    Task SetDefaults(IReadOnlyDictionary<string, string> defaults);

    /// <summary>Values fetched less than that long ago may be served from a cache.</summary>
    Task Fetch(TimeSpan cacheExpiration);

    Task Activate();

    /// <summary>An unknown key gives an empty value without a source.</summary>
    ConfigValue GetValue(string key);
}

public enum FetchStatus { Success, Failure, Pending }

public enum FetchFailureReason { Invalid, Throttled, Error }

public readonly record struct FetchInfo(
    FetchStatus Status, DateTime FetchTime, FetchFailureReason Reason = default, DateTime ThrottledEndTime = default);

public enum ValueSource { None, Local, Remote }

/// <summary>A configured value and where it came from.</summary>
public interface IConfigValue
{
    ValueSource Source { get; }

    /// <summary>An empty value reads as 0; any other text that is no number throws.</summary>
    double DoubleValue { get; }

    string StringValue { get; }
}

/// <inheritdoc cref="IConfigValue"/>
public sealed record ConfigValue(string StringValue, ValueSource Source) : IConfigValue
{
    public static ConfigValue Empty { get; } = new("", ValueSource.None);

    public double DoubleValue => StringValue.Length == 0 ? 0 : double.Parse(StringValue, CultureInfo.InvariantCulture);

    public override string ToString() => StringValue;
}

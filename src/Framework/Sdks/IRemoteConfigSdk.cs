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

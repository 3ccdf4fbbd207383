using System.Globalization;
using System.Text.Json;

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

/// <summary>
/// Remote configuration whose "remote" side is an optional hand-written file in the data directory. It is read once,
/// and its values are served from the first moment, like values activated in an earlier run.
/// </summary>
public class LocalRemoteConfigSdk : IRemoteConfigSdk
{
    public const string FileName = "remote-config.json";

    private readonly Dictionary<string, ConfigValue> _values = [];
    private readonly string? _problem;

    public LocalRemoteConfigSdk()
    {
        try
        {
            if (File.Exists(Files.PathOf(FileName)))
                Read(JsonTree.Parse(File.ReadAllText(Files.PathOf(FileName))));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException || Files.IsDiskError(error))
        {
            _values.Clear();
            _problem = error.Message;
        }
    }

    private void Read(JsonTree file)
    {
        if (!file.IsObject)
            throw new JsonException("It must hold one JSON object.");
        foreach (var (key, value) in file.Members)
            _values[key] = new(value.Text ?? value.ToString(), ValueSource.Remote);
    }

    public FetchInfo LastFetch { get; private set; } = new(FetchStatus.Pending, default);
    public IEnumerable<string> Keys => _values.Keys;

    public Task SetDefaults(IReadOnlyDictionary<string, string> defaults)
    {
        foreach (var (key, text) in defaults)
            _values.TryAdd(key, new(text, ValueSource.Local));
        return Wait.NextFrame();
    }

    public virtual async Task Fetch(TimeSpan cacheExpiration)
    {
        await Wait.NextFrame();
        LastFetch = _problem is null
            ? new(FetchStatus.Success, Clock.UtcNow)
            : new(FetchStatus.Failure, Clock.UtcNow, FetchFailureReason.Error);
        if (_problem is null)
            return;
        Log.Warning($"\"{FileName}\" is ignored: {_problem}");
        throw new InvalidDataException(_problem);
    }

    public Task Activate() => Wait.NextFrame();

    public ConfigValue GetValue(string key) => _values.GetValueOrDefault(key, ConfigValue.Empty);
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

using System.Globalization;

namespace Vantrel.Framework.Sdks;

/// <summary>The backend's analytics, crash reports and messaging. Tasks and callbacks never answer inside the call.</summary>
public interface IBackendSdk
{
    Task<bool> CheckDependencies();
    Task<string?> GetPushToken();
    void GetReferrer(Action<string> onSuccess, Action<string> onError);

    /// <summary>Reports a description of the network now and at every change, on any thread.</summary>
    void WatchNetwork(Action<string> onChanged);

    void LogEvent(string name, IReadOnlyList<EventParameter> parameters);
    void SetUserProperty(string key, string value);
    void SetCrashKey(string key, string value);
    void SetCrashUserId(string identifier);
}

/// <summary>A backend that is always there and writes what it is told into the <see cref="AnalyticsFile"/>.</summary>
public class LocalBackendSdk : IBackendSdk
{
    private const string Sink = "backend";

    public virtual async Task<bool> CheckDependencies()
    {
        await Wait.NextFrame();
        return true;
    }

    public async Task<string?> GetPushToken()
    {
        await Wait.NextFrame();
        return null;
    }

    public virtual void GetReferrer(Action<string> onSuccess, Action<string> onError) => MainThread.Post(() => onSuccess(""));

    public void WatchNetwork(Action<string> onChanged) => MainThread.Post(() => onChanged("wifi"));

    public void LogEvent(string name, IReadOnlyList<EventParameter> parameters) =>
        AnalyticsFile.Append(Sink, "event", ("name", name), ("params", parameters));

    public void SetUserProperty(string key, string value) => AnalyticsFile.Append(Sink, "property", ("name", key), ("value", value));

    public void SetCrashKey(string key, string value) => AnalyticsFile.Append(Sink, "crash_key", ("name", key), ("value", value));

    public void SetCrashUserId(string identifier) => AnalyticsFile.Append(Sink, "crash_user", ("value", identifier));
}

/// <summary>One parameter of an analytics event. Any (key, value) pair converts to it.</summary>
public readonly record struct EventParameter
{
    /// <summary>Whole numbers and reals are widened to 64 bits, null becomes the text "null", and anything else its own text.</summary>
    public EventParameter(string key, object? value)
    {
        Key = key;
        Value = value switch
        {
            null => "null",
            int whole => (long)whole,
            float real => (double)real,
            long or double => value,
            _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "null",
        };
    }

    public string Key { get; }

    /// <summary>A <see cref="long"/>, a <see cref="double"/> or a <see cref="string"/>.</summary>
    public object Value { get; }

    public static implicit operator EventParameter((string Key, object? Value) pair) => new(pair.Key, pair.Value);

    public override string ToString() => $"{Key}:{Value}";
}

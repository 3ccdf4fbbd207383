/*
 * Gives fixed answers to backend queries and appends events, properties and crash data to the
 * analytics file. Answers wait for a frame or are posted to the main thread, which keeps the
 * interface's rule that none comes inside the call.
 */
namespace Vantrel.Framework.Sdks.Local;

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

    /// <summary>
    /// Succeeds with an empty referrer; onError is not used.
    /// </summary>
    public virtual void GetReferrer(Action<string> onSuccess, Action<string> onError) => MainThread.Post(() => onSuccess(""));

    /// <summary>
    /// Reports once, with no later changes.
    /// </summary>
    public void WatchNetwork(Action<string> onChanged) => MainThread.Post(() => onChanged("wifi"));

    /// <summary>
    /// The list goes in as one value, which Append writes as a nested object.
    /// </summary>
    public void LogEvent(string name, IReadOnlyList<EventParameter> parameters) =>
        AnalyticsFile.Append(Sink, "event", ("name", name), ("params", parameters));

    public void SetUserProperty(string key, string value) => AnalyticsFile.Append(Sink, "property", ("name", key), ("value", value));

    public void SetCrashKey(string key, string value) => AnalyticsFile.Append(Sink, "crash_key", ("name", key), ("value", value));

    public void SetCrashUserId(string identifier) => AnalyticsFile.Append(Sink, "crash_user", ("value", identifier));
}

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

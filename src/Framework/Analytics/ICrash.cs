using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel.Markers;

namespace Vantrel.Framework.Analytics;

/// <summary>Facts that go with crash reports.</summary>
[API]
public interface ICrash
{
    event Action<CrashKey>? OnSetCrashKey;

    void SetCrashKey(string key, string value);
    void SetUserId(string identifier);
}

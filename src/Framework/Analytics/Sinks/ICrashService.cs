namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>A sink that also makes crash reports.</summary>
internal interface ICrashService
{
    void OnSetUserId(string identifier);
}

namespace Vantrel.Game.Core.Utilities;

/// <summary>Tells internal builds from the shipped one by the application id.</summary>
public static class OrrinRuntime
{
    public static bool IsDebugPackage() => Machine.Current.AppId is var id
        && (string.IsNullOrEmpty(id) || id.EndsWith(".inner") || id.EndsWith(".test") || id.Contains("DefaultCompany"));
}

namespace Vantrel.Game.Core.Utilities;

/// <summary>Tells internal builds from the shipped one by the application id.</summary>
public static class OrrinRuntime
{
    public static bool IsDebugPackage() => Machine.IsTestBuild;
}

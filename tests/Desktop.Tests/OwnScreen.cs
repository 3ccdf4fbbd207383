using Vantrel.Workbench;

namespace Vantrel.Desktop.Tests;

/// <summary>A virtual screen even on a machine with a real one, whose pointer a test must leave alone.</summary>
internal static class OwnScreen
{
    public static VirtualScreen Start()
    {
        Environment.SetEnvironmentVariable("DISPLAY", null);
        return VirtualScreen.StartIfNeeded()!;
    }
}

using Vantrel.Workbench;

namespace Vantrel.Desktop.Tests;

/// <summary>A virtual screen even on a machine with a real one, whose pointer a test must leave alone.</summary>
internal static class OwnScreen
{
    public static VirtualScreen Start()
    {
        SkipTestElsewhere();
        Environment.SetEnvironmentVariable("DISPLAY", null);
        return VirtualScreen.StartIfNeeded()!;
    }

    /// <summary>For a test that needs an X server, or Unix signals, before it starts a screen.</summary>
    public static void SkipTestElsewhere() => Assert.SkipUnless(OperatingSystem.IsLinux(), "It runs on a virtual X screen.");
}

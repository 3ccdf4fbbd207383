namespace Vantrel.Desktop.Tests;

/// <summary>A test that needs an X server, or Unix signals.</summary>
public sealed class LinuxFactAttribute : FactAttribute
{
    public LinuxFactAttribute() => Skip = OperatingSystem.IsLinux() ? null : "It runs on a virtual X screen.";
}

namespace Vantrel.Engine.Platform;

/// <summary>Who the application is, what machine it runs on, and its way out to the system's other programs.</summary>
public interface IPlatform
{
    string AppId { get; }
    string ProductName { get; }
    string Version { get; }
    int VersionCode { get; }
    string? DeviceId { get; }
    string Brand { get; }
    string Model { get; }
    string OsText { get; }
    int MemoryMegabytes { get; }

    string Processor { get; }

    string DeviceName { get; }

    /// <summary>A number from 0 to 42; 42 is a language that is not listed.</summary>
    int Language { get; }

    /// <summary>Two capital letters.</summary>
    string Region { get; }

    /// <summary>Opens a web or mail address in the system's own program.</summary>
    void OpenLink(string address);
}

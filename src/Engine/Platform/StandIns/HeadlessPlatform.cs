namespace Vantrel.Engine.Platform.StandIns;

/// <summary>A made-up machine that is the same everywhere. It opens nothing and remembers what it was asked to open.</summary>
public class HeadlessPlatform : IPlatform
{
    private const int English = 10;

    public string AppId { get; init; } = Machine.ShippedAppId;
    public string ProductName => "Vantrel";
    public string Version { get; init; } = "1.0.0";
    // The code must be at least 48: the game takes a profile first installed with a lower one to count its stars on an older scale.
    public int VersionCode { get; init; } = 100;
    public string? DeviceId { get; init; }
    public string Brand => "Desktop";
    public string Model { get; init; } = "Headless";
    public string OsText { get; init; } = "Headless 1.0";
    public int MemoryMegabytes { get; init; } = 8192;

    public virtual string Processor => Machine.Unknown;

    public virtual string DeviceName => Machine.Unknown;
    public int Language { get; init; } = English;
    public string Region { get; init; } = "US";

    public List<string> OpenedLinks { get; } = [];

    public virtual void OpenLink(string address) => OpenedLinks.Add(address);
}

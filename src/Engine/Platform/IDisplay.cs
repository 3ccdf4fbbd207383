namespace Vantrel.Engine.Platform;

/// <summary>The monitor that shows the game, and the graphics device behind it.</summary>
public interface IDisplay
{
    GraphicsFacts Graphics { get; }

    DisplayMode Mode { get; }

    bool IsFullScreen { get; set; }
}

public readonly record struct DisplayMode(int Width, int Height, int RefreshRate)
{
    public override string ToString() => $"{Width} x {Height} @ {RefreshRate}Hz";
}

/// <summary>What the driver says about the graphics device. A number that it does not tell is 0.</summary>
public sealed record GraphicsFacts(string Name = Machine.Unknown, string Interface = Machine.Unknown, string Vendor = Machine.Unknown)
{
    /// <summary>Whether the processor does the drawing, for want of a graphics card.</summary>
    public bool IsSoftware { get; init; }

    public int MemoryMegabytes { get; init; }

    public int DeviceId { get; init; }

    public int VendorId { get; init; }
}

namespace Vantrel.Engine.Platform.StandIns;

/// <summary>The display of a host without a window.</summary>
public sealed class NoDisplay : IDisplay
{
    public GraphicsFacts Graphics { get; } = new();

    public DisplayMode Mode => new(Screen.Width, Screen.Height, 60);

    public bool IsFullScreen { get; set; }
}

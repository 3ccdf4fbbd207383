namespace Vantrel.Engine.Drawing.Output;

/// <summary>Knows all that is enabled and can be seen, and hands it to the graphics device once a frame.</summary>
public sealed class Scenery
{
    private static readonly HostLocal<Scenery> _current = new(() => new Scenery());

    private readonly FrameComposer _composer;

    private Scenery() => _composer = new(this);

    public static Scenery Current => _current.Value;

    internal List<Camera> Cameras { get; } = [];
    internal List<Light> Lights { get; } = [];
    internal List<MeshRenderer> Renderers { get; } = [];
    internal List<MaskPass> MaskPasses { get; } = [];
    internal List<IPainter> Painters { get; } = [];
    internal List<IWorldPainter> WorldPainters { get; } = [];

    /// <summary>Draws every frame from now on. Composing changes nothing in the game, so a host without a window saves the work.</summary>
    public static void ShowOn(IGraphics graphics)
    {
        Devices.Install(graphics);
        FrameLoop.Add(FrameStep.Draw, () =>
        {
            if (graphics.IsShowing)
                graphics.Draw(Current.Compose());
        });
    }

    /// <summary>What is to be seen right now.</summary>
    public DrawList Compose() => _composer.Compose();
}

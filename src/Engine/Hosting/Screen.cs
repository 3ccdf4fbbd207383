namespace Vantrel.Engine.Hosting;

/// <summary>The game's view: the largest area of 9k x 16k pixels that fits the window.</summary>
public static class Screen
{
    private const int FirstUnit = 60;

    private static readonly HostLocal<int> _unit = new(() => FirstUnit);
    private static readonly HostLocal<GameEvent> _sizeChanged = new(() => new GameEvent());

    public static int Width => 9 * _unit.Value;

    public static int Height => 16 * _unit.Value;

    public static Vector2 Size => new(Width, Height);

    public static float Dpi => 480f * Width / 1080;

    public static GameEvent SizeChanged => _sizeChanged.Value;

    /// <summary>Fits the view into a window of that many pixels.</summary>
    public static void Resize(int windowWidth, int windowHeight)
    {
        var unit = Math.Max(1, Math.Min(windowWidth / 9, windowHeight / 16));
        if (unit == _unit.Value)
            return;
        _unit.Value = unit;
        SizeChanged.Invoke();
    }
}

namespace Vantrel.Engine.DebugUi;

/// <summary>Debug pages without a window. It keeps the texts of the latest pass, and a test can tap on them.</summary>
public sealed class HeadlessGui : IGuiDevice
{
    private readonly List<HeadlessSurface> _surfaces = [];

    public static HeadlessGui Current => (HeadlessGui)Devices.Get<IGuiDevice>(static () => new HeadlessGui());

    /// <summary>The titles and texts that are shown, without those that are scrolled out of sight.</summary>
    public IReadOnlyList<string> Texts => [.. Shown.Select(shown => shown.Text)];

    private IEnumerable<ShownText> Shown => _surfaces.SelectMany(surface => surface.Shown);

    public IGuiSurface Open()
    {
        _surfaces.Add(new HeadlessSurface());
        return _surfaces[^1];
    }

    /// <summary>Queues a tap on the first text that equals the given one, or else ends with it. An empty text field shows its id.</summary>
    public void Press(string text)
    {
        var found = Shown.FirstOrDefault(shown => shown.Text == text)
            ?? Shown.FirstOrDefault(shown => shown.Text.EndsWith(text, StringComparison.Ordinal))
            ?? throw new InvalidOperationException($"No debug page shows \"{text}\". Shown: {string.Join(" | ", Texts)}");
        InputQueue.Current.Tap(found.ScreenPoint);
    }
}

internal sealed record ShownText(string Text, Vector2 ScreenPoint);

using ImGuiNET;

namespace Vantrel.Desktop.DebugPages;

/// <summary>
/// Draws the debug pages with Dear ImGui. The library is loaded for the first surface, so a player's run never touches it.
/// </summary>
public sealed class ImGuiDevice : IGuiDevice, IDisposable
{
    private readonly Lazy<GuiFont?> _font = new(LoadFont);
    private int _opened;

    public IGuiSurface? Open() => _font.Value is { } font ? new ImGuiSurface(font, order: _opened++) : null;

    private static GuiFont? LoadFont()
    {
        try
        {
            _ = ImGui.GetVersion();
            return new GuiFont();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException or BadImageFormatException)
        {
            Log.Error($"The debug pages stay off, because their library cannot be loaded: {error.Message}");
            return null;
        }
    }

    public void Dispose()
    {
        if (_font.IsValueCreated)
            _font.Value?.Dispose();
    }
}

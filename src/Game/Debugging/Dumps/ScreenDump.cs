namespace Vantrel.Game.Debugging.Dumps;

/// <summary>Shows the sizes of monitor and view, and switches to the full screen and back.</summary>
public sealed class ScreenDump : ISubPanel
{
    private const float BaseDpi = 160;

    public string Title => "屏幕信息";

    public void DrawGUI(Gui gui)
    {
        gui.Label("Screen Information");
        gui.Label($"DPI：{Screen.Dpi}");
        gui.Label($"Density:{Screen.Dpi / BaseDpi}");
        gui.Label($"解析度：{Machine.Display.Mode}");
        gui.Label($"分辨率：{Screen.Width}x{Screen.Height}");
        if (gui.Button("全屏"))
            Machine.Display.IsFullScreen = !Machine.Display.IsFullScreen;
    }
}

/*
 * Draws a small window that reads LoggerWatcher's state at each drawing, so the title follows a
 * later start or stop. While the watch is off, it also offers to quit the game, because Initialize
 * looks for the switch file only when it is called. The close button destroys the node.
 */
namespace Vantrel.Foundation.Logging.Watching;

/// <summary>The small window of internal builds that tells whether the log is being watched.</summary>
public sealed class LogStateScript : Component
{
    private const int WindowId = 0;

    private static readonly Vector2 _referenceResolution = new(480, 320);

    private Area _windowRect = new(0, 10, 160, 10);

    protected override void OnCreate()
    {
        Node.KeepAcrossScenes();
        Log.Info("LogStateScript ---->Call awake!");
        var gui = new Gui(OnGUI) { Matrix = FitToScreen() }.AddTo(this);
        Screen.SizeChanged.AddListener(() => gui.Matrix = FitToScreen()).AddTo(this);
    }

    private static GuiMatrix FitToScreen()
    {
        // The smaller ratio keeps the whole reference area on screen. At 1920 x 1080 the ratios
        // are 4 and 3.375, so the scale is 3.375 and the offset (150, 0).
        var scale = MathF.Min(Screen.Width / _referenceResolution.X, Screen.Height / _referenceResolution.Y);
        return new(scale, (Screen.Size - _referenceResolution * scale) / 2);
    }

    private void OnGUI(Gui gui)
    {
        var title = $"当前日志监听状态:{(LoggerWatcher.Instance.Started ? "开启" : "关闭")}";
        _windowRect = gui.Window(WindowId, _windowRect, title, GuiStyle.Default, DrawButtons);
    }

    private void DrawButtons(Gui gui)
    {
        gui.Space(Gui.Spacing);
        if (!LoggerWatcher.Instance.Started)
        {
            // The result is ignored, so this button only shows its text.
            gui.Button("你必须先开启运行时助手，再运行程序才能正常监听日志！");
            if (gui.Button("我已开启运行时助手，立即退出重启"))
                App.Quit();
        }
        if (gui.Button("关闭提示"))
            Node.Destroy();
    }

    protected override void OnDestroy() => Log.Info("LogStateScript ---->Call destroy!");
}

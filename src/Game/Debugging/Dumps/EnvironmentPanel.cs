using Vantrel.Game.Debugging.Windows;

namespace Vantrel.Game.Debugging.Dumps;

/// <summary>The page with facts about the machine and the build.</summary>
[DebugInjector]
public sealed class EnvironmentPanel : IDebugPanel
{
    private const int PagesInRow = 5;

    private readonly ISubPanel[] _subPanels =
        [new SystemDump(), new ScreenDump(), new MemoryDump(), new EnvironmentDump(), new QualityOperator()];
    private string[] _titles = [];
    private int _selected;

    public string Title => "开发环境";

    public int Priority => 10;

    public int Height => 320;

    public bool InterceptTouchEvent { get; set; }

    public void OnInitialized()
    {
        _selected = 0;
        _titles = Array.ConvertAll(_subPanels, page => page.Title);
    }

    public void OnDraw(Gui gui)
    {
        _selected = gui.SelectionGrid(_selected, _titles, PagesInRow);
        InterceptTouchEvent = gui.Toggle(InterceptTouchEvent, "当前页卡拦截事件");
        _subPanels[_selected].DrawGUI(gui);
    }
}

/// <summary>A page of the <see cref="EnvironmentPanel"/>. It reads its values anew at every pass.</summary>
public interface ISubPanel
{
    string Title { get; }

    void DrawGUI(Gui gui);
}

/// <summary>Tells which build this is, and has a button that quits the game.</summary>
public sealed class EnvironmentDump : ISubPanel
{
    private const string EngineVersion = "1.0.0";
    private const string Company = "Vantrel";
#if DEBUG
    private const bool IsDevelopmentBuild = true;
#else
    private const bool IsDevelopmentBuild = false;
#endif

    public string Title => "项目信息";

    public void DrawGUI(Gui gui)
    {
        gui.Label("Project Information");
        gui.Label($"项目名称：{Machine.Current.ProductName}");
        gui.Label($"项目ID：{Machine.Current.AppId}");
        gui.Label($"项目版本：{Machine.Current.Version}");
        gui.Label("测试数据：False");
        gui.Label($"开发构建：{IsDevelopmentBuild}");
        gui.Label($"Orrin版本：{EngineVersion}");
        gui.Label($"公司名称：{Company}");
        if (gui.Button("退出程序"))
            App.Quit();
    }
}

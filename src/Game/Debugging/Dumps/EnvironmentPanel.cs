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

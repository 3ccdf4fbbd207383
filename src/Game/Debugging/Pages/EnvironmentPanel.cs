using Vantrel.Game.Debugging.Windows;

namespace Vantrel.Game.Debugging.Pages;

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

/// <summary>Lists what the machine is made of.</summary>
public sealed class SystemDump : ISubPanel
{
    private Vector2 _systemScrollPosition;

    public string Title => "设备信息";

    public void DrawGUI(Gui gui)
    {
        gui.Label("System Information");
        using var box = gui.Box();
        using var view = gui.ScrollView("System", ref _systemScrollPosition);
        foreach (var line in Lines(Machine.Current, Machine.Display.Graphics))
            gui.Label(line);
    }

    private static string[] Lines(IPlatform machine, GraphicsFacts graphics) =>
    [
        $"操作系统：{machine.OsText}",
        $"系统内存：{machine.MemoryMegabytes}MB",
        $"处理器：{machine.Processor}",
        $"处理器数量：{Environment.ProcessorCount}",
        $"显卡：{graphics.Name}",
        $"显卡类型：{graphics.Interface}",
        $"显存：{graphics.MemoryMegabytes}MB",
        $"显卡标识：{graphics.DeviceId}",
        $"显卡供应商：{graphics.Vendor}",
        $"显卡供应商标识码：{graphics.VendorId}",
        $"设备模式：{machine.Model}",
        $"设备名称：{machine.DeviceName}",
        "设备类型：Desktop",
        $"设备标识：{machine.DeviceId ?? Machine.Unknown}",
    ];
}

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

/// <summary>Shows what the process holds, in decimal megabytes, and frees some of it.</summary>
public sealed class MemoryDump : ISubPanel
{
    private const long Megabyte = 1_000_000;

    public string Title => "内存信息";

    public void DrawGUI(Gui gui)
    {
        var reserved = Environment.WorkingSet;
        var committed = GC.GetGCMemoryInfo().TotalCommittedBytes;
        var used = GC.GetTotalMemory(forceFullCollection: false);
        var free = Math.Max(0, committed - used);
        gui.Label("Memory Information");
        gui.Label($"总内存：{reserved / Megabyte}MB");
        gui.Label($"已占用内存：{(reserved - free) / Megabyte}MB");
        gui.Label($"空闲中内存：{free / Megabyte}MB");
        gui.Label($"托管堆大小：{committed / Megabyte}MB");
        gui.Label($"托管堆已使用：{used / Megabyte}MB");
        if (gui.Button("卸载未使用的资源"))
            Sprite.UnloadUnused();
        if (gui.Button("使用GC垃圾回收"))
            GC.Collect();
    }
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

/// <summary>Steps through the quality levels, for this run.</summary>
public sealed class QualityOperator : ISubPanel
{
    public string Title => "美术品质";

    public void DrawGUI(Gui gui)
    {
        var limit = Quality.Level == 0 ? " [最低]" : Quality.Level == Quality.HighestLevel ? " [最高]" : "";
        gui.Label("Quality Information");
        gui.Label($"图形质量：{Quality.Name}{limit}");
        if (gui.Button("降低一级图形质量"))
            Quality.Level--;
        if (gui.Button("提升一级图形质量"))
            Quality.Level++;
    }
}

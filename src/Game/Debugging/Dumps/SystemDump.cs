/*
 * Supplies pages that EnvironmentPanel draws one at a time: hardware, screen, memory and quality.
 * Each page reads its values from the platform, the runtime or the engine while drawing, and
 * handles its buttons after the labels. A press therefore changes what the next pass shows. The
 * scroll position of the hardware list is the one value a page keeps between passes.
 */
namespace Vantrel.Game.Debugging.Dumps;

/// <summary>Lists what the machine is made of.</summary>
public sealed class SystemDump : ISubPanel
{
    /// <summary>
    /// Passed by reference to the scroll view, which updates it; as a local it would jump back to
    /// the top at every pass.
    /// </summary>
    private Vector2 _systemScrollPosition;

    public string Title => "设备信息";

    public void DrawGUI(Gui gui)
    {
        gui.Label("System Information");
        using var box = gui.Box();
        // Declared after the box, so it is disposed first and the view closes inside its frame.
        using var view = gui.ScrollView("System", ref _systemScrollPosition);
        foreach (var line in Lines(Machine.Current, Machine.Display.Graphics))
            gui.Label(line);
    }

    /// <summary>
    /// The array is rebuilt at each pass. A machine without a device id gets the Machine.Unknown
    /// text in its place.
    /// </summary>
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
    /// <summary>
    /// The DPI that counts as density 1; a screen of 240 DPI gives 1.5.
    /// </summary>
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
        // Committed bytes are those of the last collection, used bytes those of this moment.
        // Allocation since then can make the difference negative, hence the floor of 0.
        var free = Math.Max(0, committed - used);
        gui.Label("Memory Information");
        gui.Label($"总内存：{reserved / Megabyte}MB");
        // Counts the working set without the unused part of the managed heap: 300 MB with 20 MB
        // free gives 280.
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

/// <summary>Steps through the quality levels, for this run.</summary>
public sealed class QualityOperator : ISubPanel
{
    public string Title => "美术品质";

    public void DrawGUI(Gui gui)
    {
        // Level 0 is tested first, so if there were a single level it would be marked as the
        // lowest.
        var limit = Quality.Level == 0 ? " [最低]" : Quality.Level == Quality.HighestLevel ? " [最高]" : "";
        gui.Label("Quality Information");
        gui.Label($"图形质量：{Quality.Name}{limit}");
        if (gui.Button("降低一级图形质量"))
            Quality.Level--;
        if (gui.Button("提升一级图形质量"))
            Quality.Level++;
    }
}

namespace Vantrel.Game.Debugging.Dumps;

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

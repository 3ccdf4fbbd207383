/*
 * Reads the process and garbage collector figures at each draw and derives the free part from
 * them, so the effect of either button shows in a later pass.
 */
namespace Vantrel.Game.Debugging.Dumps;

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
        // The committed size dates from the last collection while the used size is current, so 50
        // MB less 52 MB is shown as 0.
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

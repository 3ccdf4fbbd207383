using ImGuiNET;

namespace Vantrel.Desktop.DebugPages;

/// <summary>
/// The letters of the debug pages, from fonts of the system: the game's own has no Chinese. They are drawn once and scaled.
/// </summary>
internal sealed unsafe class GuiFont : IDisposable
{
    public const float Pixels = 28;

    // Pairs of first and last character, ended by 0. They are listed by hand, as the library's range builder loses some, such as U+5C4F.
    private static readonly ushort[] _ranges =
        Pinned([0x0020, 0x00FF, 0x2000, 0x206F, 0x2610, 0x2611, 0x2714, 0x2714, 0x3000, 0x303F, 0x4E00, 0x9FA5, 0xFF00, 0xFFEF, 0]);

    public GuiFont()
    {
        var hasFont = false;
        foreach (var name in FileNames)
        {
            if (Find(name) is not { } file)
            {
                Log.Warning($"The debug pages cannot show every character: install {name}.");
                continue;
            }
            Add(file, merges: hasFont);
            hasFont = true;
        }
        if (!hasFont)
            Add(null, merges: false);
        Texture = Bake();
    }

    public ImFontAtlasPtr Atlas { get; } = ImGuiNative.ImFontAtlas_ImFontAtlas();

    public Texture Texture { get; }

    /// <summary>The second font brings the marks that the first one lacks.</summary>
    private static string[] FileNames =>
        OperatingSystem.IsWindows() ? ["msyh.ttc", "seguisym.ttf"]
        : OperatingSystem.IsMacOS() ? ["Hiragino Sans GB.ttc", "Apple Symbols.ttf"]
        : ["wqy-microhei.ttc", "DejaVuSans.ttf"];

    private static ushort[] Pinned(ReadOnlySpan<ushort> values)
    {
        var pinned = GC.AllocateArray<ushort>(values.Length, pinned: true);
        values.CopyTo(pinned);
        return pinned;
    }

    private static string? Find(string fileName)
    {
        var systemFonts = Environment.GetFolderPath(Environment.SpecialFolder.Fonts);
        string[] folders = [systemFonts, "/usr/share/fonts", "/usr/local/share/fonts", "/System/Library/Fonts"];
        var everywhere = new EnumerationOptions { RecurseSubdirectories = true };
        return folders
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, fileName, everywhere))
            .FirstOrDefault(File.Exists);
    }

    private void Add(string? file, bool merges)
    {
        ImFontConfigPtr config = ImGuiNative.ImFontConfig_ImFontConfig();
        config.OversampleH = 1;
        config.OversampleV = 1;
        config.MergeMode = merges;
        config.SizePixels = Pixels;
        fixed (ushort* ranges = _ranges)
            _ = file is null ? Atlas.AddFontDefault(config) : Atlas.AddFontFromFileTTF(file, Pixels, config, (nint)ranges);
        config.Destroy();
    }

    private Texture Bake()
    {
        Atlas.GetTexDataAsAlpha8(out byte* coverage, out var width, out var height);
        var texture = new Texture(width, height);
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(texture.Pixels.AsSpan());
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = coverage[i] * 0x01010101u;
        Atlas.ClearTexData();
        return texture;
    }

    public void Dispose() => Atlas.Destroy();
}

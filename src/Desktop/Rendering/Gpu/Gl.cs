using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>The few pieces of OpenGL state and calls that the whole renderer shares.</summary>
internal static class Gl
{
    public const int SignedByte = 0x1400;
    public const int CullFront = 0;
    public const int CullBack = 1;

    private const string LinuxLibrary = "libGL.so.1";
    private const int VendorName = 0x1F00;
    private const int RendererName = 0x1F01;
    private const int VersionName = 0x1F02;

    private static readonly Lazy<bool> _isSoftware = new(() => OperatingSystem.IsLinux() && Name(RendererName).Contains("llvmpipe"));

    /// <summary>Whether the processor does the drawing, for want of a graphics card.</summary>
    public static bool IsSoftware => _isSoftware.Value;

    public static GraphicsFacts Describe() => new(Name(RendererName), $"OpenGL {Name(VersionName)}", Name(VendorName));

    private static unsafe string Name(int which)
    {
        string file = OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : LinuxLibrary;
        if (!NativeLibrary.TryLoad(file, out nint library) || !NativeLibrary.TryGetExport(library, "glGetString", out nint getString))
            return Machine.Unknown;
        return Marshal.PtrToStringUTF8(((delegate* unmanaged<int, nint>)getString)(which)) ?? Machine.Unknown;
    }

    /// <summary>Lets a software driver start filling pixels on its other threads while this one prepares more triangles.</summary>
    public static void HandOver()
    {
        if (IsSoftware)
            Flush();
    }

    public static void Scissor(Area pixels)
    {
        int left = (int)MathF.Round(pixels.Min.X), bottom = (int)MathF.Round(pixels.Min.Y);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, Math.Max(0, (int)MathF.Round(pixels.Max.X) - left), Math.Max(0, (int)MathF.Round(pixels.Max.Y) - bottom));
    }

    public static void Clear(Color color)
    {
        Rlgl.EnableDepthMask();
        Rlgl.ClearColor((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), (byte)(color.A * 255));
        Rlgl.ClearScreenBuffers();
    }

    public static void SetSampling(uint texture, bool repeats = false)
    {
        int wrap = repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, wrap);
    }

    public static void SetAttribute(uint index, int count, int type, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(index, count, type, type != Rlgl.FLOAT, stride, offset);
        Rlgl.EnableVertexAttribute(index);
    }

    [DllImport(LinuxLibrary, EntryPoint = "glFlush")]
    private static extern void Flush();
}

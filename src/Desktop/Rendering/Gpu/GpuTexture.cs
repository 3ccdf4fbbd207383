using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>The graphics device's copy of a texture or, for a render texture, the target behind it.</summary>
internal sealed unsafe class GpuTexture(Texture source) : IDisposable
{
    private const PixelFormat Format = PixelFormat.UncompressedR8G8B8A8;

    private RenderTarget? _target;
    private uint _id;
    private bool? _isOpaque;

    public uint Id => source is RenderTexture ? Target.Texture : Uploaded();

    /// <summary>Whether nothing shows through anywhere.</summary>
    public bool IsOpaque => source is not RenderTexture && Uploaded() != 0 && (_isOpaque ??= HasFullAlpha(source.Pixels));

    private static bool HasFullAlpha(byte[] pixels) => !MemoryMarshal.Cast<byte, uint>(pixels).ContainsAnyInRange(0u, 0xFEFFFFFF);

    public RenderTarget Target => _target ??= new(source.Size * Supersampling.For(source.Size));

    private uint Uploaded()
    {
        if (_id != 0)
            return _id;
        fixed (byte* pixels = source.Pixels)
            _id = Rlgl.LoadTexture(pixels, source.Width, source.Height, Format, 1);
        Gl.SetSampling(_id, source.Repeats);
        return _id;
    }

    public void Dispose()
    {
        _target?.Dispose();
        Rlgl.UnloadTexture(_id);
    }
}

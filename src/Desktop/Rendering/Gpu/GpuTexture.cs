using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>The graphics device's copy of a texture or, for a render texture, the target behind it.</summary>
internal sealed class GpuTexture(Texture source) : IDisposable
{
    private RenderTarget? _target;
    private TexelGrid? _texels;
    private bool? _isOpaque;

    public uint Id => source is RenderTexture ? Target.Texture : Uploaded.Id;

    /// <summary>Whether nothing shows through anywhere.</summary>
    public bool IsOpaque => source is not RenderTexture && Uploaded.Id != 0 && (_isOpaque ??= HasFullAlpha(source.Pixels));

    private static bool HasFullAlpha(byte[] pixels) => !MemoryMarshal.Cast<byte, uint>(pixels).ContainsAnyInRange(0u, 0xFEFFFFFF);

    public RenderTarget Target => _target ??= new(source.Size * Supersampling.For(source.Size));

    private TexelGrid Uploaded => _texels ??= TexelGrid.OfColors(source.Width, source.Height, source.Pixels, source.Repeats);

    public void Dispose()
    {
        _target?.Dispose();
        _texels?.Dispose();
    }
}

using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>
/// The graphics device's copy of a texture or, for a render texture, the picture that a camera has last drawn for it. That goes back to
/// the renderer's free pictures in the end.
/// </summary>
internal sealed class GpuTexture(Texture source, ICollection<MeshPicture>? freePictures = null) : IDisposable
{
    private TexelGrid? _texels;
    private bool? _isOpaque;

    /// <summary>Held for this texture alone, and null until a camera has drawn.</summary>
    public MeshPicture? Drawing { get; set; }

    public uint Id => Drawing?.Texture ?? Uploaded.Id;

    /// <summary>Whether nothing shows through anywhere.</summary>
    public bool IsOpaque => source is not RenderTexture && Uploaded.Id != 0 && (_isOpaque ??= HasFullAlpha(source.Pixels));

    private static bool HasFullAlpha(byte[] pixels) => !MemoryMarshal.Cast<byte, uint>(pixels).ContainsAnyInRange(0u, 0xFEFFFFFF);

    private TexelGrid Uploaded => _texels ??= source is RenderTexture
        ? TexelGrid.OfColors(1, 1, new byte[Texture.BytesPerPixel])
        : TexelGrid.OfColors(source.Width, source.Height, source.Pixels, source.Repeats);

    public void Dispose()
    {
        _texels?.Dispose();
        if (Drawing is not null)
            freePictures?.Add(Drawing);
    }
}

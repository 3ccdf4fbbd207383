using System.Diagnostics.CodeAnalysis;
using Silk.NET.OpenGL;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>Where a frame goes.</summary>
/// <param name="Framebuffer">The device's name of the framebuffer; 0 is the window.</param>
/// <param name="Size">Its size in pixels.</param>
/// <param name="ViewCorner">The lower left corner of the view in it.</param>
/// <param name="KeepsPixels">Whether it still holds the last frame when the next one is drawn.</param>
internal readonly record struct FrameOutput(uint Framebuffer, Vector2 Size, Vector2 ViewCorner, bool KeepsPixels);

/// <summary>A picture on the graphics device that can be drawn into, with depth of its own. Its bottom row comes first.</summary>
internal sealed class RenderTarget : IDisposable
{
    private readonly int _width;
    private readonly int _height;
    private readonly uint _framebuffer = Gl.Api.GenFramebuffer();
    private readonly uint _depth = Gl.Api.GenRenderbuffer();
    private readonly TexelGrid _colors;

    public RenderTarget(Vector2 size)
    {
        const FramebufferTarget Opened = FramebufferTarget.Framebuffer;
        (_width, _height) = ((int)size.X, (int)size.Y);
        _colors = TexelGrid.OfColors(_width, _height);
        Gl.Api.BindRenderbuffer(RenderbufferTarget.Renderbuffer, _depth);
        Gl.Api.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.DepthComponent24, (uint)_width, (uint)_height);
        Open();
        Gl.Api.FramebufferTexture2D(Opened, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Texture, 0);
        Gl.Api.FramebufferRenderbuffer(Opened, FramebufferAttachment.DepthAttachment, RenderbufferTarget.Renderbuffer, _depth);
        Gl.ClearAll(default);
    }

    public uint Texture => _colors.Id;
    public Vector2 Size => new(_width, _height);
    public FrameOutput AsOutput => new(_framebuffer, Size, Vector2.Zero, KeepsPixels: true);

    /// <summary>Makes the target anew unless it has this size, and says whether it did.</summary>
    public static bool Fit([NotNull] ref RenderTarget? target, Vector2 size)
    {
        size = Vector2.Round(size);
        if (target?.Size == size)
            return false;
        target?.Dispose();
        target = new(size);
        return true;
    }

    public void Open() => Gl.DrawInto(_framebuffer, Vector2.Zero, Size);

    /// <summary>A copy in main memory.</summary>
    public Texture Read()
    {
        var copy = new Texture(_width, _height);
        var stride = _width * Engine.Drawing.Texture.BytesPerPixel;
        var pixels = new byte[copy.Pixels.Length];
        Open();
        Gl.ReadPixels(_width, _height, pixels);
        for (var row = 0; row < _height; row++)
            pixels.AsSpan((_height - 1 - row) * stride, stride).CopyTo(copy.Pixels.AsSpan(row * stride));
        return copy;
    }

    public void Dispose()
    {
        Gl.Api.DeleteFramebuffer(_framebuffer);
        Gl.Api.DeleteRenderbuffer(_depth);
        _colors.Dispose();
    }
}

using System.Diagnostics.CodeAnalysis;
using Raylib_cs;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>Where a frame goes: a framebuffer (0 is the window), its size, the lower left corner of the view in it, and whether a frame finds the last one there.</summary>
internal readonly record struct FrameOutput(uint Framebuffer, Vector2 Size, Vector2 ViewCorner, bool KeepsPixels);

/// <summary>A picture on the graphics device that can be drawn into, with depth of its own. Its bottom row comes first.</summary>
internal sealed unsafe class RenderTarget : IDisposable
{
    private readonly int _width;
    private readonly int _height;
    private readonly uint _framebuffer = Rlgl.LoadFramebuffer();

    public RenderTarget(Vector2 size)
    {
        (_width, _height) = ((int)size.X, (int)size.Y);
        Texture = Rlgl.LoadTexture(null, _width, _height, PixelFormat.UncompressedR8G8B8A8, 1);
        Gl.SetSampling(Texture);
        Rlgl.FramebufferAttach(_framebuffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        uint depth = Rlgl.LoadTextureDepth(_width, _height, true);
        Rlgl.FramebufferAttach(_framebuffer, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        Open();
        Rlgl.DisableScissorTest();
        Gl.Clear(default);
    }

    public uint Texture { get; }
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

    public void Open()
    {
        Rlgl.EnableFramebuffer(_framebuffer);
        Rlgl.Viewport(0, 0, _width, _height);
    }

    /// <summary>A copy in main memory.</summary>
    public Texture Read()
    {
        var copy = new Texture(_width, _height);
        int stride = _width * Engine.Drawing.Texture.BytesPerPixel;
        byte* pixels = (byte*)Rlgl.ReadTexturePixels(Texture, _width, _height, PixelFormat.UncompressedR8G8B8A8);
        for (int row = 0; row < _height; row++)
            new ReadOnlySpan<byte>(pixels + (_height - 1 - row) * stride, stride).CopyTo(copy.Pixels.AsSpan(row * stride));
        Raylib.MemFree(pixels);
        return copy;
    }

    public void Dispose()
    {
        // Unloading a framebuffer takes its depth along, but not its colour.
        Rlgl.UnloadFramebuffer(_framebuffer);
        Rlgl.UnloadTexture(Texture);
    }
}

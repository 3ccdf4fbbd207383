/*
 * Wraps a texture with one level, whose size and format are fixed when it is made. The constructor
 * leaves the new texture bound, and OfColors and OfNumbers rely on that when they give it storage.
 */
using Silk.NET.OpenGL;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>One OpenGL texture, read smoothly: of colours, or of plain numbers.</summary>
internal sealed unsafe class TexelGrid : IDisposable
{
    private const TextureTarget Bound = TextureTarget.Texture2D;

    private readonly uint _width;
    private readonly uint _height;

    private TexelGrid(int width, int height, bool repeats)
    {
        (_width, _height) = ((uint)width, (uint)height);
        var wrap = repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge;
        Gl.BindTexture(Id);
        // The default filter for shrinking needs mipmaps, and only level 0 is given here, so
        // without this line the texture would be incomplete.
        Gl.Api.TexParameter(Bound, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        Gl.Api.TexParameter(Bound, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        Gl.Api.TexParameter(Bound, TextureParameterName.TextureWrapS, (int)wrap);
        Gl.Api.TexParameter(Bound, TextureParameterName.TextureWrapT, (int)wrap);
    }

    public uint Id { get; } = Gl.Api.GenTexture();

    /// <summary>Without pixels it is left to be drawn into.</summary>
    public static TexelGrid OfColors(int width, int height, byte[]? pixels = null, bool repeats = false)
    {
        var grid = new TexelGrid(width, height, repeats);
        // Null pixels give a null pointer, for which OpenGL reserves the storage and leaves its
        // content undefined.
        fixed (byte* first = pixels)
            Gl.Api.TexImage2D(
                Bound, 0, InternalFormat.Rgba8, grid._width, grid._height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, first);
        return grid;
    }

    /// <summary>The numbers are kept in 16 bits, since not every card can read larger ones smoothly.</summary>
    public static TexelGrid OfNumbers(int width, int height)
    {
        var grid = new TexelGrid(width, height, repeats: false);
        Gl.Api.TexImage2D(Bound, 0, InternalFormat.R16f, grid._width, grid._height, 0, PixelFormat.Red, PixelType.Float, null);
        return grid;
    }

    /// <summary>
    /// The array must hold width times height numbers, as OpenGL reads that many without checking:
    /// 6 for a grid of 2 by 3.
    /// </summary>
    public void Replace(float[] numbers)
    {
        Gl.HandOver();
        Gl.BindTexture(Id);
        fixed (float* first = numbers)
            Gl.Api.TexSubImage2D(Bound, 0, 0, 0, _width, _height, PixelFormat.Red, PixelType.Float, first);
    }

    public void Dispose() => Gl.Api.DeleteTexture(Id);
}

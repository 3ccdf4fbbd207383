using Silk.NET.OpenGL;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>The window's OpenGL context, and the few pieces of its state that the whole renderer shares.</summary>
internal static unsafe class Gl
{
    /// <summary>The fences of at least ten frames.</summary>
    private const int FencesKept = 512;

    private static readonly nint[] _fences = new nint[FencesKept];
    private static int _oldestFence;

    public static GL Api { get; private set; } = null!;

    /// <summary>Whether the processor does the drawing, for want of a graphics card.</summary>
    public static bool IsSoftware { get; set; }

    /// <summary>Takes up a new context, and sets what never changes in it.</summary>
    public static void Load(Func<string, nint> findFunction)
    {
        Api = GL.GetApi(findFunction);
        IsSoftware = OperatingSystem.IsLinux() && Name(StringName.Renderer).Contains("llvmpipe");
        Array.Clear(_fences);

        // All colours are premultiplied by their alpha.
        Api.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        Api.DepthFunc(DepthFunction.Lequal);
    }

    public static GraphicsFacts Describe() =>
        new(Name(StringName.Renderer), $"OpenGL {Name(StringName.Version)}", Name(StringName.Vendor)) { IsSoftware = IsSoftware };

    private static string Name(StringName which) => Api.GetStringS(which) ?? Machine.Unknown;

    /// <summary>
    /// Lets a software driver start filling pixels on its other threads while this one prepares more triangles. It does so by itself
    /// at another target, a drawn texture, new texels and the end of a frame, but is told just before, so that no fence escapes us.
    /// </summary>
    public static void HandOver()
    {
        if (!IsSoftware)
            return;
        Api.Flush();
        KeepFence();
    }

    /// <summary>
    /// The driver frees the fence of what it has filled while its last thread may still be unlocking it. That writes into memory which
    /// may belong to something else by then, and once in hours the game dies of it. So each fence is held until no thread is that late.
    /// </summary>
    private static void KeepFence()
    {
        Api.DeleteSync(_fences[_oldestFence]);
        _fences[_oldestFence] = Api.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None);
        _oldestFence = (_oldestFence + 1) % FencesKept;
    }

    /// <summary>Opens a framebuffer (0 is the window), with a view of that size and lower left corner in it.</summary>
    public static void DrawInto(uint framebuffer, Vector2 corner, Vector2 size)
    {
        HandOver();
        Api.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        Api.Viewport((int)corner.X, (int)corner.Y, (uint)size.X, (uint)size.Y);
    }

    /// <summary>The colours in the lower left corner of the open framebuffer, bottom row first.</summary>
    public static void ReadPixels(int width, int height, Span<byte> pixels)
    {
        fixed (byte* first = pixels[..(width * height * Texture.BytesPerPixel)])
            Api.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, first);
    }

    public static void Scissor(Area pixels)
    {
        var corner = Vector2.Round(pixels.Min);
        var size = Vector2.Max(Vector2.Zero, Vector2.Round(pixels.Max) - corner);
        Api.Enable(EnableCap.ScissorTest);
        Api.Scissor((int)corner.X, (int)corner.Y, (uint)size.X, (uint)size.Y);
    }

    public static void EndScissor() => Api.Disable(EnableCap.ScissorTest);

    /// <summary>Clears colour and depth within the scissor.</summary>
    public static void Clear(Color color)
    {
        Api.DepthMask(true);
        Api.ClearColor(color.R, color.G, color.B, color.A);
        Api.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }

    public static void ClearAll(Color color)
    {
        EndScissor();
        Clear(color);
    }

    public static void SetDepth(bool isTested, bool isWritten)
    {
        Switch(EnableCap.DepthTest, isTested);
        Api.DepthMask(isWritten);
    }

    public static void SetBlending(bool isOn) => Switch(EnableCap.Blend, isOn);

    public static void SetCulling(bool isOn) => Switch(EnableCap.CullFace, isOn);

    /// <summary>Chooses which triangles culling leaves out: those whose corners run clockwise, or the others.</summary>
    public static void Cull(bool clockwise) => Api.CullFace(clockwise ? TriangleFace.Back : TriangleFace.Front);

    private static void Switch(EnableCap ability, bool isOn)
    {
        if (isOn)
            Api.Enable(ability);
        else
            Api.Disable(ability);
    }

    public static void BindTexture(uint texture, int slot = 0)
    {
        Api.ActiveTexture(TextureUnit.Texture0 + slot);
        Api.BindTexture(TextureTarget.Texture2D, texture);
    }

    /// <summary>Whole numbers reach the shader as shares of their range.</summary>
    public static void SetAttribute(uint index, int count, VertexAttribPointerType type, int stride, int offset)
    {
        Api.VertexAttribPointer(index, count, type, type != VertexAttribPointerType.Float, (uint)stride, (void*)offset);
        Api.EnableVertexAttribArray(index);
    }
}

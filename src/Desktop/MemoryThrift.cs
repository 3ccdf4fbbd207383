using System.Runtime.InteropServices;
using Vantrel.Game.Core;

namespace Vantrel.Desktop;

/// <summary>Gives memory back to the system soon after the game has let go of it. Pictures come and go by the megabyte.</summary>
internal static unsafe class MemoryThrift
{
    private const int LargeBlockBound = -3;
    private const int LeastLargeBytes = 256 << 10;

    private static delegate* unmanaged<nuint, int> _returnFreePages;

    /// <summary>Needs a running host, whose scenes it follows.</summary>
    public static void Begin()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library))
            ReturnFreedBlocks(library);
        Scenes.Changed.AddListener((left, _) => ReturnMemory(left));
    }

    /// <summary>
    /// The GNU C library takes ever larger blocks for small ones, which it keeps, and the graphics driver's textures leave more and
    /// more holes among those. Once the bound has been set, it stays where it is. The smaller holes are given back on request.
    /// </summary>
    private static void ReturnFreedBlocks(nint library)
    {
        if (NativeLibrary.TryGetExport(library, "mallopt", out var set))
            ((delegate* unmanaged<int, int, int>)set)(LargeBlockBound, LeastLargeBytes);
        if (NativeLibrary.TryGetExport(library, "malloc_trim", out var trim))
            _returnFreePages = (delegate* unmanaged<nuint, int>)trim;
    }

    /// <summary>
    /// Left to itself, the runtime looks for dropped pictures only once they take up several times as much memory as those in use.
    /// Between two scenes the search, on a thread of its own, disturbs nobody. At the start there is nothing to find yet.
    /// </summary>
    private static void ReturnMemory(string? sceneLeft)
    {
        if (sceneLeft == Assets.NameOf(SceneKeys.Loading))
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        if (_returnFreePages != null)
            _returnFreePages(0);
    }
}

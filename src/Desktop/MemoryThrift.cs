using System.Runtime.InteropServices;
using Vantrel.Game.Core;

namespace Vantrel.Desktop;

/// <summary>Gives memory back to the system soon after the game has let go of it. Pictures come and go by the megabyte.</summary>
internal static unsafe class MemoryThrift
{
    private const int LargeBlockBound = -3;
    private const int LeastLargeBytes = 256 << 10;

    /// <summary>Needs a running host, whose scenes it follows.</summary>
    public static void Begin()
    {
        ReturnLargeBlocks();
        Scenes.Changed.AddListener((left, _) => CollectDroppedPictures(left));
    }

    /// <summary>
    /// The GNU C library takes ever larger blocks for small ones, which it keeps, and the graphics driver's textures leave more and
    /// more holes among those. Once the bound has been set, it stays where it is.
    /// </summary>
    private static void ReturnLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library)
            && NativeLibrary.TryGetExport(library, "mallopt", out var set))
        {
            ((delegate* unmanaged<int, int, int>)set)(LargeBlockBound, LeastLargeBytes);
        }
    }

    /// <summary>
    /// Left to itself, the runtime looks for dropped pictures only once they take up several times as much memory as those in use.
    /// Between two scenes the search, on a thread of its own, disturbs nobody. At the start there is nothing to find yet.
    /// </summary>
    private static void CollectDroppedPictures(string? sceneLeft)
    {
        if (sceneLeft != Assets.NameOf(SceneKeys.Loading))
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}

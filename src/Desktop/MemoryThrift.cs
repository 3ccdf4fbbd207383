using System.Runtime.InteropServices;
using Vantrel.Game.Core;

namespace Vantrel.Desktop;

/// <summary>Gives memory back to the system soon after the game has let go of it. Pictures come and go by the megabyte.</summary>
internal static class MemoryThrift
{
    private const int LargeBlockBound = -3;
    private const int LeastLargeBytes = 256 << 10;

    /// <summary>The runtime keeps free memory until about eight searches for dropped objects have found it free.</summary>
    private const int SearchesUntilReturned = 10;
    private const int FramesBetweenSearches = 30;

    private static IDisposable? _firstStart;
    private static int _writesSeen, _searchesLeft;
    private static unsafe delegate* unmanaged<nuint, int> _returnFreePages;

    /// <summary>Needs a running host, whose scenes it follows.</summary>
    public static void Begin()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library))
            ReturnFreedBlocks(library);
        Scenes.Changed.AddListener((left, _) => ReturnMemory(left));
        _firstStart = FrameLoop.Add(FrameStep.Watchers, ReturnWhatComputingTook);
    }

    /// <summary>
    /// The GNU C library takes ever larger blocks for small ones, which it keeps, and the graphics driver's textures leave more and
    /// more holes among those. Once the bound has been set, it stays where it is. The smaller holes are given back on request.
    /// </summary>
    private static unsafe void ReturnFreedBlocks(nint library)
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
    private static unsafe void ReturnMemory(string? sceneLeft)
    {
        if (sceneLeft == Assets.NameOf(SceneKeys.Loading))
        {
            // What an ordinary start has not computed by now, such as the meshes of a new pack, will be too little to search for.
            if (CacheFiles.Writes == 0)
                _firstStart?.Dispose();
            return;
        }
        if (_searchesLeft == 1)
            FinishFirstStart();
        else
            SearchForDropped();
        if (_returnFreePages != null)
            _returnFreePages(0);
    }

    /// <summary>
    /// The very first start computes all meshes and sounds, which leaves half a gigabyte behind, and while a game rests the runtime never
    /// searches. The last search is left to <see cref="FinishFirstStart"/>.
    /// </summary>
    private static void ReturnWhatComputingTook()
    {
        if (Clock.FrameCount % FramesBetweenSearches != 0)
            return;
        if (_writesSeen != CacheFiles.Writes)
            (_writesSeen, _searchesLeft) = (CacheFiles.Writes, SearchesUntilReturned);
        if (_searchesLeft <= 1)
            return;
        _searchesLeft--;
        SearchForDropped();
    }

    /// <summary>
    /// A thorough search returns the rest. It stops the picture and the music for up to a tenth of a second, so it waits until the cover
    /// between two scenes is closed.
    /// </summary>
    private static void FinishFirstStart()
    {
        _firstStart?.Dispose();
        _searchesLeft = 0;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    /// <summary>Works on a thread of its own, and stops the others only for milliseconds.</summary>
    private static void SearchForDropped() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
}

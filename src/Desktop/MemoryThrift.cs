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

    /// <summary>More than the meshes of a new pack, which leave too little behind to be worth a search, and less than one song.</summary>
    private const int LeastComputedBytes = 2 << 20;

    private static long _bytesSeen, _bytesReturned;
    private static int _searchesLeft;
    private static unsafe delegate* unmanaged<nuint, int> _returnFreePages;

    /// <summary>Needs a running host, whose scenes it follows.</summary>
    public static void Begin()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library))
            ReturnFreedBlocks(library);
        Scenes.Changed.AddListener((left, _) => ReturnMemory(left));
        FrameLoop.Add(FrameStep.Watchers, ReturnWhatComputingTook);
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
            return;
        if (_searchesLeft == 1)
            SearchThoroughly();
        else
            SearchForDropped();
        if (_returnFreePages != null)
            _returnFreePages(0);
    }

    /// <summary>
    /// The very first start computes all meshes and sounds, which leaves half a gigabyte behind, and while a game rests the runtime never
    /// searches. The last search is the thorough one.
    /// </summary>
    private static void ReturnWhatComputingTook()
    {
        if (Clock.FrameCount % FramesBetweenSearches != 0)
            return;
        var bytes = CacheFiles.BytesWritten;
        if (bytes != _bytesSeen && bytes - _bytesReturned >= LeastComputedBytes)
            (_bytesSeen, _searchesLeft) = (bytes, SearchesUntilReturned);
        if (_searchesLeft <= 1)
            return;
        _searchesLeft--;
        SearchForDropped();
    }

    /// <summary>It stops the picture and the music for up to a tenth of a second, so it waits for a change of scene, which hides that.</summary>
    private static void SearchThoroughly()
    {
        _searchesLeft = 0;
        _bytesReturned = _bytesSeen;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    /// <summary>Works on a thread of its own, and stops the others only for milliseconds.</summary>
    private static void SearchForDropped() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
}

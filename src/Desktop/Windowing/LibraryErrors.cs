using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Windowing;

/// <summary>Two Linux libraries below SDL deal with errors in their own way, although the call that failed says so too.</summary>
internal static unsafe class LibraryErrors
{
    /// <summary>Without a card ALSA writes dozens of lines to the console.</summary>
    public static void IgnoreThoseOfAlsa() => SetHandler("libasound.so.2", "snd_lib_error_set_handler");

    /// <summary>With a broken graphics driver Xlib ends the process, before the player is told the remedy.</summary>
    public static void IgnoreThoseOfX11() => SetHandler("libX11.so.6", "XSetErrorHandler");

    private static void SetHandler(string file, string setter)
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad(file, out nint library)
            && NativeLibrary.TryGetExport(library, setter, out nint set))
        {
            ((delegate* unmanaged<delegate* unmanaged<int>, void>)set)(&Ignore);
        }
    }

    [UnmanagedCallersOnly]
    private static int Ignore() => 0;
}

using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Windowing;

/// <summary>Turns off the error handlers of two Linux libraries that SDL uses. The call that failed still reports its error.</summary>
internal static unsafe class LibraryErrors
{
    /// <summary>Without a sound card, ALSA would write dozens of lines to the console.</summary>
    public static void IgnoreThoseOfAlsa() => SetHandler("libasound.so.2", "snd_lib_error_set_handler");

    /// <summary>With a broken graphics driver, Xlib would end the process before the player is told what to do.</summary>
    public static void IgnoreThoseOfX11() => SetHandler("libX11.so.6", "XSetErrorHandler");

    private static void SetHandler(string file, string setter)
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad(file, out var library)
            && NativeLibrary.TryGetExport(library, setter, out var set))
        {
            ((delegate* unmanaged<delegate* unmanaged<int>, void>)set)(&Ignore);
        }
    }

    [UnmanagedCallersOnly]
    private static int Ignore() => 0;
}

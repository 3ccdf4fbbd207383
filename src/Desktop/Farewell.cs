using System.Runtime.InteropServices;

namespace Vantrel.Desktop;

/// <summary>
/// Tells the player why the game does not start or go on. It says so on the console, and on Windows, where the game has no
/// console, in a message box.
/// </summary>
internal static class Farewell
{
    private const uint ErrorIcon = 0x10;
    private const uint InForeground = 0x10000;

    /// <summary>Only the game's own program shows a box. A test or a tool would wait for a click that never comes.</summary>
    public static bool ShowsBox { get; set; }

    public static void Say(string sentence)
    {
        Console.Error.WriteLine(sentence);
        if (ShowsBox)
            _ = ShowBox(0, sentence, "Vantrel", ErrorIcon | InForeground);
    }

    // The system's own message box is used because it works from any thread and without SDL, which may be what has failed.
    [DllImport("user32.dll", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    private static extern int ShowBox(nint owner, string text, string title, uint style);
}

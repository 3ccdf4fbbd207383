using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Vantrel.Desktop;

/// <summary>Tells the player why the game does not start or go on: on the console, and in a message box where nobody reads that.</summary>
internal static class Farewell
{
    private const uint ErrorIcon = 0x10;
    private const uint InForeground = 0x10000;

    /// <summary>In characters.</summary>
    private const int LongestLine = 70;

    /// <summary>Only the game's own program shows a box. A test or a tool would wait for a click that never comes.</summary>
    public static bool ShowsBox { get; set; }

    public static void Say(string sentence)
    {
        Console.Error.WriteLine(sentence);
        if (!ShowsBox)
            return;
        if (OperatingSystem.IsWindows())
            _ = ShowBox(0, sentence, "Vantrel", ErrorIcon | InForeground);
        else
            Log.Guard(sentence, ShowBoxOfSdl);
    }

    // The system's own message box is used because it works from any thread and without SDL, which may be what has failed.
    [DllImport("user32.dll", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    private static extern int ShowBox(nint owner, string text, string title, uint style);

    private static unsafe void ShowBoxOfSdl(string sentence) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Vantrel", string.Join('\n', Break(sentence)), null);

    /// <summary>That box is as wide as its longest line. A long path may have no space to break at.</summary>
    private static IEnumerable<string> Break(string sentence)
    {
        while (sentence.Length > LongestLine)
        {
            var end = sentence.LastIndexOf(' ', LongestLine) is > 0 and var space ? space : LongestLine;
            yield return sentence[..end];
            sentence = sentence[end..].TrimStart();
        }
        yield return sentence;
    }
}

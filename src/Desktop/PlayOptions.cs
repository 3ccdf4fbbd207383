/*
 * Turns the words of the command line into an unchangeable record. Parse takes them from a queue
 * from left to right, and each option replaces the record with an altered copy; ValueOf takes an
 * option's value from the same queue. Whatever cannot be understood throws a CannotStartException,
 * whose message Program shows to the player.
 */
using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop;

/// <summary>What the command line says.</summary>
public sealed record PlayOptions
{
    public const string Usage = """
        Options:
          --data DIR   keep the saves in this folder
          --size WxH   the window's size, such as 540x960
          --internal   the developers' build, with debug pages and test ads
        """;

    private const int LargestSide = 8192;

    /// <summary>
    /// Without DoNotVerify, a folder that does not exist yet would come back as an empty string,
    /// and the data would land in the working directory.
    /// </summary>
    public string DataDirectory { get; init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Vantrel");

    /// <summary>When this is null, the window's size is chosen to fit the screen.</summary>
    public PixelSize? Size { get; init; }

    public bool IsInternal { get; init; }
    public bool WantsHelp { get; init; }

    public static PlayOptions Parse(IEnumerable<string> arguments)
    {
        var options = new PlayOptions();
        var words = new Queue<string>(arguments);
        while (words.TryDequeue(out var word))
        {
            // If an option is repeated, the last one wins. Asking for help does not end the loop,
            // so a wrong word after it still throws.
            options = word switch
            {
                "--data" => options with { DataDirectory = Path.GetFullPath(ValueOf(word, words)) },
                "--size" => options with { Size = ParseSize(ValueOf(word, words)) },
                "--internal" => options with { IsInternal = true },
                "--help" or "-h" => options with { WantsHelp = true },
                _ => throw new CannotStartException($"There is no option \"{word}\": use --data DIR, --size WxH or --internal."),
            };
        }
        return options;
    }

    /// <summary>
    /// A value that begins with "--" is taken for the next option: "--data --internal" fails
    /// instead of naming a folder "--internal".
    /// </summary>
    private static string ValueOf(string option, Queue<string> words) =>
        words.TryDequeue(out var value) && !string.IsNullOrWhiteSpace(value) && !value.StartsWith("--")
            ? value
            : throw new CannotStartException($"The option {option} needs a value after it: see --help.");

    public static PixelSize ParseSize(string text)
    {
        // Needs exactly two numbers round a small "x", so "540X960" and "540x960x2" are refused.
        // Both limits are themselves allowed.
        if (text.Split('x') is [var across, var down] && int.TryParse(across, out var width) && int.TryParse(down, out var height)
            && width is >= GameWindow.LeastWidth and <= LargestSide && height is >= GameWindow.LeastHeight and <= LargestSide)
        {
            return new(width, height);
        }
        var range = $"from {GameWindow.LeastWidth}x{GameWindow.LeastHeight} to {LargestSide}x{LargestSide}";
        throw new CannotStartException($"\"{text}\" is not a window size: give one like 540x960, {range}.");
    }
}

/// <summary>
/// Checks nothing itself: only ParseSize keeps to the limits.
/// </summary>
public readonly record struct PixelSize(int Width, int Height);

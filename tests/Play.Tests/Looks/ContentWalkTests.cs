/*
 * Walks through the registered content in two ways. Two tests load or build it, to see that each
 * builder runs and that price buttons are marked as costly. The other two search the source text
 * for addresses and sounds and look each up in the registry. AssertAllKnown does that search and
 * is shared with RouteWalkTests.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using SkiaSharp;
using Vantrel.Content.Kit.Parts;
using Vantrel.Game.Launch;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Looks;

/// <summary>Content is found by name only while the game runs, so no compiler notices a broken builder or a misspelt address.</summary>
public sealed class ContentWalkTests : IDisposable
{
    private const int PaintedPixels = 64;

    /// <summary>
    /// xUnit creates the class anew for each test, so every test has its own playthrough, which
    /// Dispose ends.
    /// </summary>
    private readonly Playthrough _game = Playthrough.AtHome();

    [Fact]
    public void Every_address_loads()
    {
        Assert.All(Assets.Addresses.ToArray(), address =>
        {
            // For other kinds of content, Require is the whole check. Templates must also be
            // built, and sprites must paint something.
            switch (Assets.Require<object>(address))
            {
                case Template template:
                    template.Instantiate(active: false).Destroy();
                    break;
                case Sprite sprite:
                    Assert.True(PaintsAnything(sprite), $"{address} is blank.");
                    break;
            }

            _game.Run();
        });
        Assert.All(Scenes.Addresses.ToArray(), address =>
        {
            var built = Scenes.Load(address, activate: false).Loaded;
            _game.RunUntil(() => built.IsCompleted);
            // A broken scene shows itself only in the finished task, so the task is awaited and
            // its exception read.
            Assert.Null(built.Exception);
        });
    }

    [Fact]
    public void Every_button_that_sells_or_shows_a_price_is_safe_from_double_clicks()
    {
        Sprite[] prices = [Assets.Require<Sprite>("Icons/Video"), Assets.Require<Sprite>("Icons/GoldCoins")];
        var selling = Assets.Addresses.ToArray().Select(Assets.Require<object>).OfType<Template>()
            .SelectMany(template => template.Instantiate(active: false).AllBelow<KitButton>())
            .Where(button => button.Node.Name is "Buy" or "Break" || prices.Contains(button.Icon?.Sprite)).ToArray();

        // Without this, a search that finds no button at all would pass.
        Assert.NotEmpty(selling);
        Assert.Empty(selling.Where(button => !button.IsCostly).Select(button => button.Node.Path));
    }

    [Fact]
    public void Every_address_in_the_code_or_in_a_table_exists()
    {
        string[] addresses = [.. Assets.Addresses, .. Scenes.Addresses];
        // Only texts that begin with a registered first part are searched for: "Icons/Video"
        // contributes Icons. A text with an unknown first folder is therefore not noticed.
        var firstParts = addresses.Where(address => address.Contains('/')).Select(address => address.Split('/')[0]);
        var folders = string.Join('|', firstParts.Distinct());

        // A text may also be the folder of an address, to which the code adds a name at run time.
        // The privacy page's route is let through, since it only looks like an address.
        AssertAllKnown($"\"((?:{folders})/[\\w/]+)\"", name => name == Launcher.PrivacyViewPath
            || addresses.Any(address => $"{address}/".StartsWith($"{name.TrimEnd('/')}/", StringComparison.Ordinal)));
    }

    [Fact]
    public void Every_sound_in_the_code_exists() =>
        AssertAllKnown("""(?:Sounder\.Play|\bAudio|\.Sounds?)\((?:[^"(),]+, )?"([^"]+)["]""", name => Assets.Exists($"Sounds/{name}"));

    /// <summary>Looks at the first group of each match in the sources, or in those of some projects only.</summary>
    internal static void AssertAllKnown(
        string pattern, Func<string, bool> isKnown, string remedy = "Nothing is registered for", params string[] projects)
    {
        // With no projects given, the single empty name makes the path the source folder itself,
        // so everything is searched. The pattern sees one line at a time, so a text broken over
        // two lines is missed, and lines that are wholly comments are skipped.
        var mentions = (from project in projects.DefaultIfEmpty("")
                        from file in Directory.EnumerateFiles(Path.Combine(SourceFolder(), project), "*", SearchOption.AllDirectories)
                        where Path.GetExtension(file) is ".cs" or ".json"
                        from line in File.ReadLines(file)
                        where !line.TrimStart().StartsWith("//")
                        from match in Regex.Matches(line, pattern)
                        select (Name: match.Groups[1].Value, File: Path.GetFileName(file))).Distinct().ToArray();

        // A pattern that no longer matches anything would otherwise pass unnoticed.
        Assert.NotEmpty(mentions);
        var unknown = mentions.Where(mention => !isKnown(mention.Name)).ToArray();
        Assert.True(unknown.Length == 0, $"{remedy} {string.Join(", ", unknown)}.");
    }

    /// <summary>
    /// The compiler fills in the path of this source file. Its own name takes up the first step
    /// upwards, then come Looks, Play.Tests and tests, which leads to src beside tests.
    /// </summary>
    private static string SourceFolder([CallerFilePath] string thisFile = "") => Path.GetFullPath("../../../../src", thisFile);

    private static bool PaintsAnything(Sprite sprite)
    {
        // A sprite without a size of its own is painted at 256 by 256, which the scale of 64 / 256
        // = 0.25 fits into the bitmap.
        var size = sprite.Size == Vector2.Zero ? new Vector2(256) : sprite.Size;
        using var bitmap = new SKBitmap(PaintedPixels, PaintedPixels);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(PaintedPixels / size.X, PaintedPixels / size.Y);
        sprite.Paint(canvas, size);
        // The bitmap was cleared to transparent, so any byte other than 0 comes from the sprite.
        return bitmap.GetPixelSpan().ContainsAnyExcept((byte)0);
    }

    public void Dispose() => _game.Dispose();
}

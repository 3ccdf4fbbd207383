/*
 * Builds the node trees of the house ad's page and banner, and starts painting a page's picture
 * before it is shown. BuildPage makes one slide for each entry of _lines and hands the parts to a
 * HouseAdPage. PaintNextPicture chooses a picture by the count of pages shown and shares a running
 * task through _painting. Pictures are numbered from one, so HousePictures.Pages needs at least as
 * many entries as _lines.
 */
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Plugin.House;

namespace Vantrel.Content.Ads;

/// <summary>The looks of the game's own ads.</summary>
internal static class HouseAds
{
    private static readonly Vector2 _stripSize = new(960, 150);
    /// <summary>
    /// Starts with a completed task, so the first request does not reuse it but begins to paint.
    /// </summary>
    private static readonly HostLocal<(int Page, Task Done)> _painting = new(() => (0, Task.CompletedTask));

    // Each width is chosen so that its text wraps where a speaker would pause.
    private static readonly (string Text, float Width)[] _lines =
    [
        ("Three of a kind, and they're gone!", 720),
        ("Match fast. Combos earn more stars!", 900),
        ("The Saucer beams up items at the start.", 940),
    ];

    /// <summary>
    /// It fills the view, so the page opens smoothly only if it is painted by then. Whoever asks meanwhile waits for the same.
    /// </summary>
    public static Task PaintNextPicture()
    {
        var page = HouseAdPlugin.Current?.PagesShown ?? 0;
        // A task is shared only while it runs and belongs to the same page; a finished or failed
        // one leads to a new PaintAhead call. With four pages shown, 4 % 3 + 1 chooses picture 2.
        if (_painting.Value.Page != page || _painting.Value.Done.IsCompleted)
            _painting.Value = (page, PictureOf(page % _lines.Length + 1).PaintAhead(CanvasMetrics.Current.CanvasSize));
        return _painting.Value.Done;
    }

    public static void BuildPage(Node root)
    {
        var page = root.AsAdCanvas(AdCatalog.PageOrder).Overlay("Page");
        page.Add(new Blocker());
        var picture = page.Overlay("Picture").Add(new Button()).Costly();
        // The index counts from zero, but slide names and picture addresses count from one.
        Node[] slides = [.. _lines.Select((line, index) => BuildSlide(picture.Node, index + 1, line))];
        page.Tag("AD", 104, 104, 120, 72);
        page.Pill(540, 1846, 900, 68).Node.Plain("Our own ad. Nothing leaves your computer.", 450, 34, 36, Color.White);
        var ring = page.Ring(976, 104, 48, Tone.Gold, 14);
        var plate = page.Tag("Reward earned!", 540, 104, 480, 88);
        var warning = page.Pill(752, 212, 560, 64);
        warning.Node.Plain("No reward if you close now.", 280, 32, 36, Color.White);
        // The initialiser runs from top to bottom and adds nodes as it goes, so reordering these
        // assignments would also reorder the page's children.
        root.Add(new HouseAdPage
        {
            Fade = page.Add(new Group()),
            Slides = slides,
            Picture = picture,
            Countdown = ring.Node.Parent!,
            CountdownRing = ring,
            CountdownText = ring.Node.Parent!.Label("2", 48, 48, 52),
            RewardPlate = plate.Node,
            RewardText = plate.Text.AsClock().With(text => text.FontSize = 50),
            EarlyCloseWarning = warning.Node,
            CloseButton = page.CloseButton(976, 104).Named("CloseAd"),
            ContinueButton = page.Button("Continue", 540, 1684, Tone.Green, 540, 150).Named("Continue"),
        });
    }

    private static Node BuildSlide(Node parent, int number, (string Text, float Width) line)
    {
        var slide = parent.Overlay($"Slide{number}");
        slide.Backdrop(PictureOf(number));
        var words = slide.Label(line.Text, 540, 1460, 72);
        words.Wraps = true;
        // Wrapping breaks at the rectangle's width, so the line's own width replaces the one the
        // label came with.
        words.Rect.Size = new Vector2(line.Width, 220);
        return slide;
    }

    private static Sprite PictureOf(int slide) => Surfaces.SpriteAt($"Pictures/HouseAd{slide}");

    public static void BuildBanner(Node root)
    {
        var canvas = root.AsAdCanvas(AdCatalog.BannerOrder);
        // The registered strip picture measures 960 by 150 too, so it keeps its proportions at
        // this size.
        var strip = canvas.Image(Surfaces.SpriteAt("Pictures/HouseStrip"), 540, 1845, _stripSize.X, _stripSize.Y).Named("Strip").Node;
        strip.Label("Thanks for playing!", 688, 78, 48).Within(440);
        root.Add(new HouseBanner { Strip = strip.Add(new Button()).Costly() });
    }
}

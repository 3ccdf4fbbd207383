/*
 * Builds the node trees of the simulated full-screen ad and banner, and hands their parts to
 * FullScreenComponent and BannerComponent. Ground supplies the coloured, blocking overlay that
 * carries the full-screen ad and the banner's detail page.
 */
using Vantrel.Mediation.Pages;

namespace Vantrel.Content.Ads;

/// <summary>The plain pages of the simulated ads in internal builds.</summary>
internal static class TestAds
{
    public static void BuildPage(Node root)
    {
        var page = Ground(root.AsAdCanvas(AdCatalog.PageOrder), "Page");
        root.Add(new FullScreenComponent
        {
            AdContent = page.Paragraph("Test ad", 540, 640, 960, 400, 56).Tinted(Color.White),
            AdDescription = page.Plain("", 540, 1000, 56, Palette.TitleFoot),
            TriggerFailToShowButton = page.Button("Fail", 310, 1400, Tone.Red, 400, 150).Named("Fail"),
            TriggerClickButton = page.Button("Click", 770, 1400, Tone.Blue, 400, 150).Named("Click"),
            CloseButton = page.CloseButton(976, 104).Named("CloseAd"),
        });
    }

    public static void BuildBanner(Node root)
    {
        var image = root.AsAdCanvas(AdCatalog.BannerOrder).Image(null, 540, 1845, 960, 150).Named("BannerView");
        // The detail page hangs on the root beside the banner's image, not inside it, so hiding it
        // leaves the banner in view.
        var detail = Ground(root, "BannerDetailPage");
        detail.Plain("Test banner", 540, 900, 56, Color.White);
        image.Node.Add(new BannerComponent
        {
            Image = image,
            Button = image.Node.Add(new Button()),
            DetailCloseButton = detail.CloseButton(976, 104).Named("Button"),
            DetailPage = detail.Hidden(),
        });
    }

    /// <summary>
    /// Returns the new overlay with its colour and blocker already added, so what callers add comes
    /// after them.
    /// </summary>
    private static Node Ground(Node root, string name)
    {
        var ground = root.Overlay(name);
        ground.Add(new Image { Color = Palette.Dusk });
        ground.Add(new Blocker());
        return ground;
    }
}

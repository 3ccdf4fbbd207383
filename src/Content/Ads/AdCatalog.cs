/*
 * Registers with Assets the mediation's JSON settings, a server settings object and the builders
 * of the house, test and privacy pages. Each builder receives a root node and calls AsAdCanvas on
 * it before adding content, with order 10 for pages and 0 for banners.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Configuration.Server;

namespace Vantrel.Content.Ads;

/// <summary>The ad mediation's built-in configuration, and the pages that its stand-ins show.</summary>
public static class AdCatalog
{
    public const int BannerOrder = 0;
    public const int PageOrder = 10;

    public static void Register()
    {
        // Each name serves both as the address and as the file name below "Ads/", so the two must
        // change together. The file is read when the factory runs, not here.
        foreach (var name in new[] { MediationResources.Settings, MediationResources.DefaultController })
            Assets.Register(name, () => ContentFiles.Text($"Ads/{name}.json"));
        Assets.Register(MediationResources.Server, () => new MediationServerSettings { Host = "" });
        Assets.RegisterTemplate(MediationResources.HousePage, HouseAds.BuildPage, HouseAds.PaintNextPicture);
        Assets.RegisterTemplate(MediationResources.HouseBanner, HouseAds.BuildBanner);
        Assets.RegisterTemplate(MediationResources.TestPage, TestAds.BuildPage);
        Assets.RegisterTemplate(MediationResources.TestBanner, TestAds.BuildBanner);
        Assets.RegisterTemplate(MediationResources.PrivacyOptions, BuildPrivacyOptions);
    }

    /// <summary>Ads belong to no scene, so each brings a canvas of its own, above all of the game's.</summary>
    internal static Node AsAdCanvas(this Node root, int order)
    {
        root.Add(new Canvas { Pass = DrawPass.Ads, Order = order });
        // Returns the root, not the canvas, so that callers can chain their overlay or image onto
        // it.
        return root;
    }

    private static void BuildPrivacyOptions(Node root)
    {
        var dialog = root.AsAdCanvas(PageOrder).Overlay("Form").Dialog("Privacy options", height: 700);
        const string Notice = "Vantrel shows only its own ads and sends nothing from this computer.";
        dialog.Panel.Paragraph(Notice, 540, dialog.SheetTop + 150, 760, 220);
        dialog.Panel.Button("OK", 540, dialog.SheetBottom - 130, Tone.Green, width: 420).OnEscape();
    }
}

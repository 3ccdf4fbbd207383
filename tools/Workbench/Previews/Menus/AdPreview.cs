/*
 * Opens each ad page through the mediation plug-in's own calls rather than as a template. The
 * address picks an action from a table, and it runs once the game has started and the ground is in
 * place.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Records;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>The house ads' pages as the plug-in opens them, and the simulated page with its texts.</summary>
internal sealed class AdPreview : Preview
{
    /// <summary>
    /// The actions are lambdas, so nothing opens before its address is chosen. The keys are also
    /// the preview's addresses, so a new entry here is enough to offer another page.
    /// </summary>
    private static readonly Dictionary<string, Action> _pages = new()
    {
        ["Ads/Interstitial"] = () => HouseAdPage.Open(HousePageKind.Interstitial, 0),
        ["Ads/Rewarded"] = () => HouseAdPage.Open(HousePageKind.Rewarded, 1),
        ["Ads/BannerDetail"] = () => HouseAdPage.Open(HousePageKind.BannerDetail, 2),
        ["Ads/Banner"] = () => HouseBanner.Create(ADSize.Banner, ADPosition.Bottom, () => { }),
        ["Ads/Simulated"] = () => FullScreenComponent.Open("reward-max-2", ADStyle.Reward, Platform.Applovin),
        ["Ads/PrivacyOptions"] = () => CorvaneMediation.Instance.ShowUmpPrivacyOptionsForm(),
    };

    protected override IEnumerable<string> Addresses => _pages.Keys;

    public override void Open(Studio studio)
    {
        studio.StartGame();
        studio.AddGround();
        _pages[studio.Address]();
    }
}

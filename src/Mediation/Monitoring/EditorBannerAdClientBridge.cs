/*
 * Plays out a banner ad's life without a network. LoadAd stores the size and position and starts
 * the inherited load, Keep builds a hidden view from them, and Show reveals that view and reports
 * an impression and its revenue. One node field serves whatever unit id is passed, so Hide and
 * Destroy act on the latest view even when given another unit's id.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Monitoring;

/// <summary>Simulates banners. It has one view, that of its latest load.</summary>
public sealed class EditorBannerAdClientBridge(BaseAdClient adClient) : BaseEditorAdClientBridge(adClient)
{
    private Node? _bannerObject;
    private ADSize _adSize = ADSize.Banner;
    private ADPosition _position;

    public override void LoadAd(string unitId, ADSize adSize, ADPosition position)
    {
        // Both fields are set before the load starts, because Keep lays the view out from them.
        _adSize = adSize;
        _position = position;
        Load(unitId).Detach();
    }

    protected override bool Keep(string unitId)
    {
        if (!CorvaneMediation.UsePrefabAd())
            return _bannerObject.Alive();
        _bannerObject?.Destroy();
        _bannerObject = Assets.Instantiate(MediationResources.TestBanner, active: false);
        _bannerObject.KeepAcrossScenes();
        var banner = _bannerObject.Find("BannerView")!.Get<BannerComponent>()!;
        BannerLayout.Place(banner.Node.Rect(), _adSize, _position);
        // The handlers capture the id of the load that built this view, so later clicks are
        // reported under it.
        banner.Clicked += () => AdClient.OnAdClicked(unitId);
        banner.DetailOpened += () => AdClient.OnBannerDetailOpened(unitId);
        banner.DetailClosed += () => AdClient.OnBannerDetailClosed(unitId);
        return true;
    }

    public override bool IsReady(string unitId) => true;

    public override void Show(string unitId)
    {
        // A missing view ends the call before the ShowSuccess check, so nothing is thrown or
        // reported.
        if (!_bannerObject.Alive())
            return;
        if (!MonitorData(unitId).ShowSuccess)
            throw new InvalidOperationException("Banner ShowSuccess must be true");
        _bannerObject.SetActive(true);
        AdClient.OnAdImpression(unitId);
        ReportPaid(unitId);
    }

    public override void Hide(string unitId) => _bannerObject?.SetActive(false);

    public override void Destroy(string unitId)
    {
        _bannerObject?.Destroy();
        AdClient.OnBannerDetailClosed(unitId);
    }
}

/*
 * Plays out full-screen ads without a network. A load ends in Keep marking the unit ready, Show
 * uses that mark up and either opens a page or reports a failure, and the page's events are passed
 * on to the ad client under the unit's id. Readiness is held per unit, while the page field holds
 * only the latest page.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Monitoring;

/// <summary>Simulates interstitial and rewarded ads.</summary>
public sealed class EditorFullScreenAdClientBridge(BaseAdClient adClient) : BaseEditorAdClientBridge(adClient)
{
    private readonly HashSet<string> _readyUnits = [];
    private FullScreenComponent? _page;

    public override void LoadAd(string unitId) => Load(unitId).Detach();

    protected override bool Keep(string unitId)
    {
        _readyUnits.Add(unitId);
        return true;
    }

    public override bool IsReady(string unitId) => _readyUnits.Contains(unitId);

    public override void Show(string unitId)
    {
        // The mark goes before the outcome is known, so a failed show also needs a new load before
        // IsReady is true again.
        _readyUnits.Remove(unitId);
        if (!MonitorData(unitId).ShowSuccess)
            AdClient.OnAdFailedToShow(unitId, SimpleErrorClient.Local("Monitor showSuccess : false"));
        else if (CorvaneMediation.UsePrefabAd())
            OpenPage(unitId);
        else
            AdClient.OnAdFailedToShow(unitId, NoView);
    }

    private void OpenPage(string unitId)
    {
        // An earlier page is closed before its reference is replaced.
        _page?.Close();
        _page = FullScreenComponent.Open(unitId, AdClient.AdStyle, AdClient.Platform);
        _page.OnAdFailedToShowEvent += error => AdClient.OnAdFailedToShow(unitId, error);
        _page.OnAdImpressionEvent += () => AdClient.OnAdImpression(unitId);
        _page.OnAdPaidEvent += () => ReportPaid(unitId);
        _page.OnAdClickEvent += () => AdClient.OnAdClicked(unitId);
        _page.OnUserEarnedReward += () => AdClient.OnUserEarnedReward(unitId);
        _page.Closed += () => AdClient.OnAdClosed(unitId);
    }

    public override void Hide(string unitId) => throw new NotSupportedException();

    public override void Destroy(string unitId) => _page?.Dismiss();
}

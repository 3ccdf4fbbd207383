/*
 * Runs the life of one ad unit: loading, showing and reporting each step to the client's callback.
 * Load bids first on Facebook, waits the configured time and then stores an ad, which IsReady
 * announces. Show takes the page path or the banner path by the client's style; a page uses the ad
 * up, while a banner keeps it. Scripts and terms are looked up anew at each step, so a change
 * affects a unit that already exists.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Plugin.House;

/// <summary>One unit of a house client. It holds one ad at a time, from its load until its show begins.</summary>
internal sealed class HouseUnit(HouseClient client, string unitId)
{
    private static readonly string _noFill = Error(3, "No fill");
    private static readonly string _noBid = Error(4, "No bid");
    private static readonly string _creativeDeclined = Error(5, "Creative declined");
    private static readonly string _showFailed = Error(6, "Show failed");

    private (string Id, float Price) _ad;
    private HouseBanner? _banner;

    public bool IsReady { get; private set; }
    public bool Intercepts { get; set; }
    public (ADSize Size, ADPosition Position) BannerPlace { get; set; } = (ADSize.Banner, ADPosition.Bottom);
    public Dictionary<string, string?> Extras { get; } = [];

    /// <summary>Whether the creative of the latest bid is wanted.</summary>
    public Completion<bool> Verdict { get; private set; } = new();

    private HouseScript Script => client.Plugin.ScriptOf(unitId);

    private static string Error(int code, string message) => MediationJson.Write(new { code, message });

    public async Task Load()
    {
        // Ends without any callback, so the caller hears nothing of this load.
        if (Script.NeverAnswers)
            return;
        var terms = client.Plugin.TermsOf(unitId);
        var offer = (client.Plugin.NextAdId(), terms.ReturnECpm);
        var error = client.Network == Platform.Facebook ? await Bid(terms, offer) : null;
        // A failed bid skips the load time and waits just for the next frame.
        await Pause(error is null ? terms.LoadTime : 0);
        // An ad already held is kept and reported again. If house-1 is ready and a second load
        // draws house-2, the listener is told of house-1, and house-2 is dropped.
        if (error is null && !IsReady && terms.MonitorSuccess)
        {
            _ad = offer;
            IsReady = true;
        }
        if (error is null && IsReady)
            Tell(callback => callback.OnAdLoaded(unitId, Report(_ad)));
        else
            Tell(callback => callback.OnAdFailedToLoad(unitId, error ?? _noFill));
    }

    /// <summary>Gives the error that ends the load, or none when the creative is to be fetched.</summary>
    private async Task<string?> Bid(MediumExtras terms, (string, float) offer)
    {
        await Pause(terms.BiddingLoadTime);
        if (!terms.BiddingMonitorSuccess)
        {
            // A lost bid is reported twice: here as a bidding failure, then by Load as a failed
            // load with the same error.
            Tell(callback => callback.OnAdBiddingFailure(unitId, _noBid));
            return _noBid;
        }

        // Renewed before the bid is reported, because the listener may give its verdict within
        // that callback. Renewed later, the verdict would be lost and the load would go on
        // waiting.
        Verdict = new();
        Tell(callback => callback.OnAdBiddingSuccess(unitId, Report(offer)));
        // Intercepts is read after the report, so a listener can still switch it on there. Without
        // it the creative is fetched unasked.
        return !Intercepts || await Verdict.Wait() ? null : _creativeDeclined;
    }

    public Task Show()
    {
        // The method is not async, so this exception hits the caller directly and not through the
        // task.
        if (Script.ThrowsWhenShown)
            throw new InvalidOperationException($"{unitId} cannot be shown.");
        return client.Style == ADStyle.Banner ? ShowBanner() : ShowPage();
    }

    private async Task ShowPage()
    {
        // Readiness and ad are taken before the first wait, since a load may store a new ad during
        // it. Clearing IsReady at once also makes a second show fail, and a failed show uses up
        // its ad as well.
        var showable = IsReady && client.Plugin.TermsOf(unitId).ShowSuccess;
        var ad = _ad;
        IsReady = false;
        await Pause(0);
        if (!showable)
        {
            Tell(callback => callback.OnAdFailedToShow(unitId, _showFailed));
            return;
        }

        await HouseAdPage.Prepare();
        var page = OpenPage(client.Style == ADStyle.Reward ? HousePageKind.Rewarded : HousePageKind.Interstitial);
        if (!Script.WithholdsReward)
            page.RewardEarned += () => Tell(callback => callback.OnUserEarnedReward(unitId));
        if (!Script.NeverReportsClose)
            page.Closed += () => Tell(callback => callback.OnAdClosed(unitId));
        ReportImpression();
        // This handler is added after the one that reports the close, so the payment comes after
        // it.
        if (Script.PaysAfterClose)
            page.Closed += () => ReportPaid(ad);
        else
            ReportPaid(ad);
    }

    private async Task ShowBanner()
    {
        // A banner without an ad is passed over silently, with no failure callback.
        if (!IsReady)
            return;
        // The strip outlives Hide and is used again; a new one is built only when there is none
        // alive.
        if (!_banner.Alive())
            _banner = HouseBanner.Create(BannerPlace.Size, BannerPlace.Position, OpenDetail);
        _banner.Node.SetActive(true);
        await Pause(0);
        ReportImpression();
        ReportPaid(_ad);
    }

    /// <summary>Opens at once, prepared or not, since a second click would open a second page.</summary>
    private void OpenDetail()
    {
        Tell(callback => callback.OnAdClicked(unitId));
        Tell(callback => callback.OnBannerDetailOpened(unitId));
        OpenPage(HousePageKind.BannerDetail).Closed += () => Tell(callback => callback.OnBannerDetailClosed(unitId));
    }

    private HouseAdPage OpenPage(HousePageKind kind)
    {
        var page = HouseAdPage.Open(kind, client.Plugin.NextPageNumber());
        page.Clicked += () => Tell(callback => callback.OnAdClicked(unitId));
        return page;
    }

    private void ReportImpression() => Tell(callback => callback.OnAdImpression(unitId));

    private void ReportPaid((string Id, float Price) ad)
    {
        // Facebook units report no payment, as on the simulated page.
        if (client.Network != Platform.Facebook)
            Tell(callback => callback.OnAdPaid(unitId, AdValue.FromECpm(ad.Price).Value, AdValue.Dollars, Report(ad)));
    }

    public void Hide() => _banner?.Node.SetActive(false);

    public void Destroy()
    {
        IsReady = false;
        _banner?.Node.Destroy();
    }

    /// <summary>
    /// Here revenue is the price as configured, whereas OnAdPaid gets the value that
    /// AdValue.FromECpm makes of it.
    /// </summary>
    private string Report((string Id, float Price) ad) => MediationJson.Write(new
    {
        id = ad.Id,
        revenue = ad.Price,
        network_id = $"{(int)client.Network}",
        network_name = "House",
        network_placement = unitId,
        placement_name = Extras.GetValueOrDefault("max_show_scene"),
    });

    /// <summary>
    /// Goes through the plug-in's Answer, so AnswersFromPool decides on which thread the listener
    /// runs.
    /// </summary>
    private void Tell(Action<IAdMappingCallback> report) => client.Plugin.Answer(() => report(client.Callback));

    // Even an answer without delay comes in a later frame.
    private static Task Pause(float seconds) => seconds > 0 ? MediationWaits.RealSeconds(seconds) : Wait.NextFrame(MediationWaits.Lifetime);
}

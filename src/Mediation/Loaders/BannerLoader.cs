/*
 * Keeps what the game wants apart from what is on screen, and brings the two together in
 * SyncBannerState. ShowBanner and HideBanner record the wish and sync; Load starts a retry loop
 * that syncs once an ad has come. So a show asked for before the load has ended takes effect when
 * it ends. _autoRetrying keeps a second loop from starting meanwhile.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Reporting;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Loaders;

/// <summary>Loads one banner, keeps it for the run, and shows it whenever the game wishes and it is there.</summary>
public class BannerLoader(string placementId, ADPosition position) : AbsAdLoader(placementId)
{
    private const int LongestPauseSeconds = 64;

    private IMediationAd? _bannerAd;
    private bool _bannerShown;
    private bool _meanBannerShown;
    private bool _autoRetrying;

    public void Load(string scene) => Load(scene, ProvideAdSize());

    protected virtual ADSize ProvideAdSize() => CorvaneMediation.Instance.IsPadDevice() ? ADSize.LeaderBoard : ADSize.Banner;

    /// <summary>
    /// The size counts only when this call starts the loop. With a banner at hand the call just
    /// syncs, and during a loop it does nothing.
    /// </summary>
    public void Load(string scene, ADSize adSize)
    {
        if (_bannerAd is not null)
            SyncBannerState(scene);
        else if (CorvaneMediation.Instance.IsInitialSucceed() && !_autoRetrying)
            TryLoadBanner(scene, adSize).Detach();
    }

    private async Task TryLoadBanner(string scene, ADSize adSize)
    {
        _autoRetrying = true;
        foreach (var pause in RetryPauses(LongestPauseSeconds))
        {
            _bannerAd = (await LoadBannerSingleTime(scene, adSize)).GetResult();
            if (_bannerAd is not null)
                break;
            await MediationWaits.RealSeconds(pause);
        }

        _autoRetrying = false;
        SyncBannerState(scene);
    }

    private Task<SessionResult> LoadBannerSingleTime(string scene, ADSize adSize)
    {
        MediationAnalyticApi.CallLoadAdEventSingle(ADStyle.Banner);
        var end = new Completion<SessionResult>();
        CorvaneMediation.Instance.LoadBanner(scene, PlacementId, adSize, position, result => end.TrySet(result));
        return end.Wait();
    }

    public void ShowBanner(string scene)
    {
        _meanBannerShown = true;
        SyncBannerState(scene);
    }

    public void HideBanner()
    {
        _meanBannerShown = false;
        SyncBannerState("");
    }

    private void SyncBannerState(string scene)
    {
        // Without a banner, or when it already is as wished, there is nothing to do, so repeated
        // calls do not show or hide twice.
        if (_bannerAd is null || _bannerShown == _meanBannerShown)
            return;
        ExtraLocalParams.AttachAd(_bannerAd, ExtraLocalParams);
        // Stored before the call, so a sync made from inside Show or Hide finds nothing to do.
        _bannerShown = _meanBannerShown;
        if (_bannerShown)
            _bannerAd.Show(scene);
        else
            _bannerAd.Hide();
    }
}

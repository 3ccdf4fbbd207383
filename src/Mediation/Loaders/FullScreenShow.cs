using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Reporting;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Loaders;

/// <summary>
/// One show of a full-screen ad. Its result comes from whichever happens first: the ad closes, it fails to show, or the game has
/// had the focus back for a moment.
/// </summary>
internal sealed class FullScreenShow(IFullScreenAd ad, string scene, Action<IAdErrorClient?> report, Action reload)
{
    private const float InterstitialGraceSeconds = 0.5f;
    private const float RewardGraceSeconds = 1.5f;

    private static readonly ShowNotRewardedErrorClient _closedEarly = new(IAdErrorClient.LocalCode, "未等待到获取奖励");
    private static readonly ShowNotRewardedErrorClient _closeMissing = new(MediationError.DelayOrMissingCloseCallback);

    private bool _hasCallback;
    private bool _hadGetReward;

    private bool IsRewarded => ad.ReqParam.Style == ADStyle.Reward;

    public void Start()
    {
        // An interstitial counts as complete however soon it is closed.
        _hadGetReward = !IsRewarded;
        ad.OnUserEarnedRewardEvent += _ => _hadGetReward = true;
        ad.OnAdClosedEvent += () => End(_hadGetReward ? null : _closedEarly);
        ad.OnAdFailedToShowEvent += error => End(new SimpleErrorClient(error.GetCode(), error.GetMessage()));
        FocusAnalysisUtils.SendEventWhenFocusAfterShowAd(ad);
        MediationBehavior.Instance.FocusChangedEvent += OnFocusChanged;
        ad.Show(scene);
    }

    private void End(IAdErrorClient? error)
    {
        MediationBehavior.Instance.FocusChangedEvent -= OnFocusChanged;
        Report(error);
        reload();
    }

    private void OnFocusChanged(bool focused)
    {
        if (!focused)
            return;
        MediationBehavior.Instance.FocusChangedEvent -= OnFocusChanged;
        FallBackOnFocus().Detach();
    }

    // Networks sometimes report the close late or never, and the game must not wait for it for ever.
    private async Task FallBackOnFocus()
    {
        await MediationWaits.ForegroundSeconds(IsRewarded ? RewardGraceSeconds : InterstitialGraceSeconds);
        if (_hasCallback)
            return;
        FunctionLogUtil.LogTriggerCallbackFromFocus(ad.ReqParam.Style, scene);
        Report(_hadGetReward ? null : _closeMissing);
    }

    private void Report(IAdErrorClient? error)
    {
        if (_hasCallback)
            return;
        _hasCallback = true;
        report(error);
    }
}

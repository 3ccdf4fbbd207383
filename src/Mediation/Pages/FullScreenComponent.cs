/*
 * Simulates a full-screen ad so that an ad's callbacks can be tried without a network. Open builds
 * the page through the base class, fills in its text and leaves StartCounter running, while
 * OnCreate ties the buttons to their events. The caller subscribes after Open returns, and the
 * counter's first one-second wait leaves time for that. Closing goes through the base class.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Pages;

/// <summary>The simulated full page. It counts down to its impression, then to its revenue and reward, and can be made to fail.</summary>
public sealed class FullScreenComponent : FullScreenAdPage
{
    private const int CountFrom = 3;

    public event Action<IAdErrorClient>? OnAdFailedToShowEvent;
    public event Action? OnAdPaidEvent;
    public event Action? OnAdImpressionEvent;
    public event Action? OnAdClickEvent;
    public event Action? OnUserEarnedReward;

    public required Text AdContent { get; init; }
    public required Text AdDescription { get; init; }
    public required Button TriggerFailToShowButton { get; init; }
    public required Button TriggerClickButton { get; init; }
    public required Button CloseButton { get; init; }

    public static FullScreenComponent Open(string unitId, ADStyle adStyle, Platform platform)
    {
        var page = Open<FullScreenComponent>(MediationResources.TestPage);
        page.OnAttachParams(unitId, adStyle, platform);
        page.StartCounter(adStyle, platform).Detach();
        return page;
    }

    private void OnAttachParams(string unitId, ADStyle adStyle, Platform platform) =>
        AdContent.Value = $"{(adStyle == ADStyle.Reward ? "激励视频广告" : "插屏广告")}\n广告平台：{platform}\n广告单元：{unitId}";

    protected override void OnCreate()
    {
        TriggerFailToShowButton.Clicked.AddListener(Fail);
        TriggerClickButton.Clicked.AddListener(() => OnAdClickEvent?.Invoke());
        CloseButton.Clicked.AddListener(Close);
    }

    private void Fail()
    {
        // Dismiss and not Close, so that Closed is not raised for an ad that failed. It comes
        // first, so the handlers run with the page's suspension and focus already given back.
        Dismiss();
        OnAdFailedToShowEvent?.Invoke(SimpleErrorClient.Local("Monitor click fail to show"));
    }

    private async Task StartCounter(ADStyle adStyle, Platform platform)
    {
        await Wait.RealSeconds(1, Token);
        await CountDown("秒后回调展示记录");
        OnAdImpressionEvent?.Invoke();
        // Facebook gets no paid event here. A rewarded page thus earns its reward about 7 seconds
        // after opening (1 + 3 + 3), but after about 4 on Facebook.
        if (platform != Platform.Facebook)
        {
            await CountDown("秒后回调赚调预估");
            OnAdPaidEvent?.Invoke();
        }

        if (adStyle == ADStyle.Reward)
            OnUserEarnedReward?.Invoke();
        AdDescription.Value = "点击右上角关闭";
    }

    private async Task CountDown(string until)
    {
        for (var seconds = CountFrom; seconds > 0; seconds--)
        {
            AdDescription.Value = seconds + until;
            await Wait.RealSeconds(1, Token);
        }
    }
}

/*
 * Keeps the play button and the level number in step with the store, the route and the flying
 * props. OnEnable and OnDisable open and close the listeners, while the level number's binding is
 * tied to the view itself. A route pause freezes the button's animation, and the resume or the
 * landing of the props, whichever comes last, sets it going again.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Session.Flights;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.HomePage;

/// <summary>The home screen: the next level's number, the play button and the way to the settings.</summary>
public sealed class HomeView : BaseView
{
    public const string PlayButtonState = "Normal";

    private const float PlayClickPause = 0.5f;

    private readonly Bag _whileEnabled = new();
    private double _lastClickTime;

    public StatePlayer PlayAnimator { get; set; } = null!;

    public Text LevelText { get; set; } = null!;

    public PropsCollector PropsCollector { get; set; } = null!;

    protected override void OnEnable()
    {
        PropsCollector.CompleteEvent.AddListener(OnPropsLanded).AddTo(_whileEnabled);
        Broker.Default.Subscribe<GameUI.Play>(_ => DisableInteract()).AddTo(_whileEnabled);
        Advertiser.Instance.HideBanner();
    }

    protected override void OnStart()
    {
        PurchaseClient.KeepAlive();
        Store.Player.MainLevel.SubscribeToText(LevelText).AddTo(this);
    }

    public override Task OnRouteEnterAsync()
    {
        OnEnterQuery();
        // The base's work is started but not awaited, so entering the route counts as complete at
        // once.
        base.OnRouteEnterAsync().Detach();
        return Task.CompletedTask;
    }

    [SendEvent("main_pv")]
    private void OnEnterQuery() => Aspect.Run(this, () => LevelText.Value = Route.Query["NextLevel"] ?? "");

    [SendEvent("main_click_play"), Audio("Boo")]
    public void OnPlayClick() => Aspect.Run(this, () =>
    {
        // A second press within half a second is dropped: after one at 10.0, a press at 10.5 is
        // ignored and one at 10.6 opens the screen.
        if (Clock.Time - _lastClickTime <= PlayClickPause)
            return;

        _lastClickTime = Clock.Time;
        Router.Push(("/Home/SelectBoosters", Core.Routing.Router.CreateQuery(("NextLevel", Store.Player.MainLevel.Value))));
    });

    [Audio("Boo")]
    public void OnSettingClick() => Aspect.Run(this, () =>
    {
        if (!BundleManager.AdLoading)
            Router.Push("/Settings");
    });

    public override void OnRoutePause()
    {
        base.OnRoutePause();
        RestartPlayButton(speed: 0);
    }

    public override void OnRouteResume()
    {
        base.OnRouteResume();
        // While props are still flying the button stays frozen, and OnPropsLanded starts it
        // instead.
        if (PropsCollector.IsNotWorking)
            PlayAnimator.Speed = 1;
    }

    private void OnPropsLanded()
    {
        // Props that land during a pause leave the button still; OnRouteResume then starts it.
        if (!IsPaused)
            RestartPlayButton(speed: 1);
    }

    private void RestartPlayButton(float speed)
    {
        PlayAnimator.Play(PlayButtonState);
        PlayAnimator.Evaluate();
        PlayAnimator.Speed = speed;
    }

    protected override void OnDisable() => _whileEnabled.Clear();

    protected override void OnDestroy() => Advertiser.Instance.HideBanner();
}

using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Markets;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.LevelStart;

/// <summary>The screen before every level and after a lost one: the player chooses boosters and presses play.</summary>
public sealed class SelectBoosters : PanelView
{
    /// <summary>The first part names the screen from which it was opened.</summary>
    public const string Path = "/:From/SelectBoosters";

    public const string UFOBundleID = "42";
    public const string TimerBundleID = "43";

    /// <summary>A short pause after a value pack, so that the player sees the bought booster being selected.</summary>
    private const float PauseAfterPack = 0.2f;

    private bool _isStarting;

    public BoosterSlot Magnet { get; set; } = null!;

    public BoosterSlot Clock { get; set; } = null!;

    public Text LevelText { get; set; } = null!;

    /// <summary>Shakes the play button.</summary>
    public TimelinePlayer PlayableDirector { get; set; } = null!;

    public Button PlayButton { get; set; } = null!;

    public Button CloseButton { get; set; } = null!;

    /// <summary>Checked when the level costs no life.</summary>
    public SwitchImage? PowerSwitchImage { get; set; }

    /// <summary>Shown when the level costs a life.</summary>
    public Node? PowerText { get; set; }

    public GameEvent<NameValueCollection> RouteEnterEvent { get; } = new();

    public int LevelId { get; private set; }

    private BoosterSlot[] Slots => [Magnet, Clock];

    private string? From => Route.Params["From"];

    private bool IsFromGameFail => Route.Path == "/GameFail";

    /// <summary>
    /// A start from home is free only with unlimited lives, and those may end while the player chooses. A free retry lasts only until a
    /// level scene is loaded again.
    /// </summary>
    private static bool IsFree =>
        Scenes.Active.Address == SceneKeys.Home ? PowerManager.Instance.IsUnlimited : !PowerManager.Instance.ShouldCostPower();

    private static bool CanPlay => IsFree || PowerManager.Instance.HasPower;

    private TrackerScene? RetryScene => Route.Query["GameOverForm"] switch
    {
        nameof(GameOverForm.OutOfBox) => TrackerScene.RetryOutOfBox,
        nameof(GameOverForm.TimeOut) => TrackerScene.RetryOutOfTime,
        _ => null,
    };

    protected override void OnCreate()
    {
        PropsTrackTool.Instance.Clear();
        Array.ForEach(Slots, slot => slot.Connect());
    }

    protected override void OnStart() => OnUpdate();

    protected override void OnUpdate()
    {
        if (!_isStarting)
            ShowLifeCost(IsFree);
    }

    private void ShowLifeCost(bool isFree)
    {
        PowerSwitchImage?.Checked = isFree;
        PowerText?.SetActive(!isFree);
    }

    public override async Task OnRouteEnterAsync()
    {
        await base.OnRouteEnterAsync();
        if (!this.Alive())
            return;

        if (Array.Find(Slots, slot => slot.NeedsGuide(LevelId)) is { } fresh)
            ShowGuide(fresh).Detach();
        if (RetryScene is { } scene)
            TrackerDataTool.Instance.UpdateTrackScene(scene);
    }

    protected override void OnEnterQuery()
    {
        LevelId = Route.Query.GetInt("NextLevel");
        LevelText.Value = $"Level {LevelId}";
        Array.ForEach(Slots, slot => slot.ShowFor(LevelId));
        RouteEnterEvent.Invoke(Route.Query);
    }

    protected override Tween DoEnterAnimation()
    {
        var shakes = IsFromGameFail || From is "Progress" or "GameOver";
        return Animations.DoPanelEnter(Panel, PanelGroup).AppendCallback(shakes ? PlayableDirector.Play : null);
    }

    private async Task ShowGuide(BoosterSlot slot)
    {
        PlayButton.Interactable = CloseButton.Interactable = false;
        await slot.ShowGuide(Token);
        PlayButton.Interactable = CloseButton.Interactable = true;
    }

    public void OnMagnetClick() => Magnet.Press();

    public void OnClockClick() => Clock.Press();

    /// <summary>Despite its name, this is the play button of every form of the screen. With no lives left it offers a refill.</summary>
    [Audio("Boo")]
    public void OnPlayClickFailed() => Aspect.Run(this, () =>
    {
        if (CanPlay)
            OnPlayClick();
        else
            Router.Push(PowerPurchaseView.OutOfLives(whenLeft: PlayIfRefilled));
    });

    private void PlayIfRefilled()
    {
        if (CanPlay)
            OnPlayClick();
    }

    private void OnPlayClick()
    {
        _isStarting = true;
        Array.ForEach(Slots, slot => slot.Land());
        PopBundlePreference.IsPopInBooster = false;
        if (!Slots.Any(OfferValuePack))
            TryGoToPlay();
    }

    private bool OfferValuePack(BoosterSlot slot)
    {
        if (slot.FindValuePack() is not { } pack)
            return false;

        var closed = new Completion();
        var offer = new BundleResult(pack);
        offer.OnResultDialogClosed += () => closed.TrySet();
        PlayAfterPack(slot, closed).Detach();
        Router.Push(new RouteLocation(ChargingBundleView.Path, offer));
        PopBundlePreference.MarkValuePackedShown(slot.Kind.PackType);
        PopBundlePreference.IsPopInBooster = true;
        return true;
    }

    private async Task PlayAfterPack(BoosterSlot slot, Completion closed)
    {
        await closed.Wait(Token);
        slot.Press();
        await Wait.RealSeconds(PauseAfterPack, Token);
        TryGoToPlay();
    }

    /// <summary>After play was pressed, the screen takes no more taps when a value pack closes: the level is about to start.</summary>
    public override void OnRouteResume()
    {
        base.OnRouteResume();
        if (_isStarting)
            DisableInteract();
    }

    private void TryGoToPlay()
    {
        Router.Back();
        foreach (var slot in Slots.Where(slot => slot.IsSelected))
            slot.ReportUse();
        new GameUI.Play(Clock.IsSelected, Magnet.IsSelected, LevelId, IsFromGameFail).Publish();
    }

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        Router.Back();
        DisableInteract();
        if (From is not ("Home" or "Progress"))
            LevelExits.GoHome(stars: 0);
    });

    public override Task OnRouteLeaveAsync()
    {
        if (this.Alive() && RetryScene is { } scene)
            TrackerDataTool.Instance.RemoveTrackScene(scene);
        return base.OnRouteLeaveAsync();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Disposable.Dispose(Slots);
    }
}

using Vantrel.Game.Ads;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Losing;

/// <summary>What both revive screens do: they offer to go on for gold or for an ad, and otherwise lead to the fail screen.</summary>
public abstract class ReviveView : RewardedAdView
{
    private const float WarningSeconds = 0.6f;

    /// <summary>Takes the fee from the profile and revives. The route's guard binds both this command and the free one below.</summary>
    public ScriptableCommand GoldReviveCommand { get; set; } = null!;

    public ScriptableCommand ReviveCommand { get; set; } = null!;

    public AnimationFactory EnterAnimation { get; set; } = null!;

    public AnimationFactory ExitAnimation { get; set; } = null!;

    public Button ReviveButton { get; set; } = null!;

    public Button GoldReviveButton { get; set; } = null!;

    public Button CloseButton { get; set; } = null!;

    public Toast GoldToast { get; set; } = null!;

    protected LostPlay Play => new(Route.Query);

    protected override string LogName => "GameOver";

    protected override void OnStart() => ReceiveGoldRevive();

    /// <summary>The command outlives the screen, so both subscriptions are ended with the screen.</summary>
    private void ReceiveGoldRevive()
    {
        GoldReviveCommand.BindToEveryClick(GoldReviveButton).AddTo(this);
        GoldReviveCommand.Subscribe(() =>
        {
            OnGoldPaid();
            Router.Back();
        }).AddTo(this);
    }

    protected abstract void OnGoldPaid();

    protected override void OnMock()
    {
        Route.Query["Stars"] = "200";
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        Sounder.Play("GameOver");
        Route.Query[LostPlay.FormKey] = Route.Params[LostPlay.FormKey];
        Tracker.SendEvent("revive_dialog_pv", Play.SummaryWithResidue);
    }

    protected override Tween DoEnterAnimation() => EnterAnimation.Create();

    protected async Task ReviveForAdAsync()
    {
        if (await WatchAdAsync("level_revive") == Advertiser.RewardResult.Complete)
            Revive();
    }

    protected virtual void Revive()
    {
        Router.Back();
        ReviveCommand.Execute();
    }

    /// <summary>Keeps a double click on the X from giving up what the warning tells of before that has come in.</summary>
    protected void LockCloseForWarning()
    {
        CloseButton.Interactable = false;
        Tweens.After(WarningSeconds, () => CloseButton.Interactable = true).Unscaled().Link(Node);
    }

    protected void SendPoorEvent() => Tracker.SendEvent("poor_toast_pv", Tracker.CurrentLevelId, Play.Which);

    protected void GiveUp(Action? afterwards = null)
    {
        DisableInteract();
        Router.Back();
        LevelExits.AfterInterstitial("level_failed", () =>
        {
            Router.Push(("/GameFail", Route.Query));
            afterwards?.Invoke();
        });
    }

    protected override Tween DoExitAnimation() => ExitAnimation.Create();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        GoldToast.OnDestroy();
    }
}

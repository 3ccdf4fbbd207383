/*
 * Runs the dialog that follows a won level: it reads the stars and the level from the route's
 * query, counts the stars up, and lets the player take them as they are or multiply them by
 * watching an ad. OnClaimClick and MultipleStars both end in ToNextStep, which hands on
 * _finalStars and leaves. The flags _isMultiplied and _isClaimClicked record which path was taken,
 * and the tap handlers check them before acting.
 */
using R3;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Tracking;
using static Vantrel.Game.Ads.Advertiser;

namespace Vantrel.Game.Screens.Winning;

/// <summary>Counts up the stars of a won level, multiplies them for an ad, and sends the player home with them.</summary>
public sealed class GameVictoryView : RewardedAdView
{
    private const float RestAfterMultiplying = 0.2f;

    private int _stars;
    private int _finalStars;
    private int _levelId;
    /// <summary>
    /// Set once the reward is earned, before the stars have finished counting. From then on a claim
    /// is tracked but does not leave, because MultipleStars does so itself.
    /// </summary>
    private bool _isMultiplied;
    private bool _isClaimClicked;

    public required VictoryShow Show { get; set; }

    public required MultipleBar MultipleBar { get; set; }

    public required Text MultipleText { get; set; }

    public required Button MultipleButton { get; set; }

    /// <summary>Raised with the stars taken home and the level, before the scene changes.</summary>
    public GameEvent<int, int> FinalStarsEvent { get; } = new();

    protected override string LogName => "GameVictory";

    protected override void OnStart()
    {
        MultipleBar.Start();
        MultipleBar.Multiple.Subscribe(multiple => MultipleText.Value = $"X{multiple}").AddTo(this);
        TrackerDataTool.Instance.UpdateTrackScene(TrackerScene.gameWin);
    }

    protected override void OnMock()
    {
        Route.Query["Stars"] = "200";
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        Show.InitUIComponents();
        ExtractQueryParameters();
        TrackPageView();
        PlayEnterAudio();
    }

    private void ExtractQueryParameters()
    {
        // Both start equal, so a claim without an ad takes home the plain stars.
        _finalStars = _stars = Route.Query.GetInt("Stars");
        _levelId = Route.Query.GetInt("Level");
    }

    private void TrackPageView() => Send("star_multi_dialog_pv");

    private static void PlayEnterAudio() => Sounder.Play("ChestPop");

    private void Send(string eventName) => Tracker.SendEvent(eventName, ("level_id", _levelId));

    protected override Tween DoEnterAnimation() => Show.CreateEnterSequence(Panel, PanelGroup, _stars);

    [Audio("Boo")]
    public void OnClaimClick() => Aspect.Run(this, () =>
    {
        // A tap while the ad is still being requested only cancels it. The claim flag stays unset,
        // so the next tap can claim.
        if (CancelAd() || _isClaimClicked)
            return;
        _isClaimClicked = true;
        Send("star_multi_dialog_claim_click");
        if (_isMultiplied)
            return;
        MultipleButton.Interactable = false;
        ToNextStep();
    });

    [Audio("Boo")]
    public void OnMultipleClick() => Aspect.Run(this, () =>
    {
        Send("star_multi_dialog_multiple_click");
        if (!_isMultiplied && !_isClaimClicked)
            MultiplyForAdAsync().Detach();
    });

    private async Task MultiplyForAdAsync()
    {
        MultipleBar.Confirm();
        MultipleButton.Interactable = false;
        var result = await WatchAdAsync("star_multiple");
        MultipleButton.Interactable = true;
        // A null result, from a dialog destroyed during the ad, matches neither branch. Without a
        // reward the bar runs on and the button can be tapped again.
        if (result == RewardResult.Complete)
            await MultipleStars();
        else if (result is RewardResult.NotComplete or RewardResult.NoCache)
            MultipleBar.Continue();
    }

    private async Task MultipleStars()
    {
        _isMultiplied = true;
        DisableInteract();
        var multiple = MultipleBar.Confirm();
        // With 200 stars and a multiple of 3 the total is 600. ToHome later carries all 600, but
        // the two messages below only the 400 extra. A StarChestFrom of 50 gives a StarChestTo of
        // 650.
        _finalStars = _stars * multiple;
        if (Route.Query.TryGetInt("StarChestFrom", out var chestFrom))
            Route.Query["StarChestTo"] = $"{chestFrom + _finalStars}";

        new PlayerUI.StarsMultiple(multiple, _levelId, _finalStars - _stars).Publish();
        new PlayerUI.AddStars(_finalStars - _stars).Publish();
        // Only a count that has run to its end leads on; one that ends in another way does not
        // navigate.
        if (await Track(Show.DoStarsScrolling(_stars, _finalStars).AppendInterval(RestAfterMultiplying)).End(Token) == TweenEnd.Completed)
            ToNextStep();
    }

    private void ToNextStep()
    {
        Send(_isMultiplied ? "star_multi_dialog_ad" : "star_multi_dialog_no_ad");
        RaiseFinalStarsEvent();
        Router.Back();
        SceneWatcher.Default.StartWatchSceneChange();
        new ToHome(_finalStars, IsGivenUpGame: false).Publish();
    }

    private void RaiseFinalStarsEvent() => FinalStarsEvent.Invoke(_finalStars, _levelId);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        MultipleBar.Dispose();
    }
}

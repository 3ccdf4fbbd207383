/*
 * Keeps the level's display in step with messages from the game session, and hands the work of
 * both prop buttons to a PropControl each. The route gives the first countdown and level; after
 * that, Countdown, Level and AddStars messages update the fields that the locks, the guide, the
 * victory run-down and the pause query read. GameStarted leads to an optional bundle offer and
 * then to the prop guide. VictorySnap closes the props and runs the clock down, and Play puts the
 * view back for another round.
 */
using R3;
using Vantrel.Game.Ads;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Session;
using Vantrel.Game.Session.Flights;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Playing;

/// <summary>The screen over the board: pause button, level, countdown and the two prop buttons.</summary>
public sealed class MainGameView : BaseView
{
    /// <summary>After a win the clock runs down to zero in this time, which is how long the row of stars takes to fly out of it.</summary>
    private const float RunDownSeconds = 1.999995f;

    private PropControl _magnifier = null!;
    private PropControl _agitator = null!;
    private int _levelId;
    /// <summary>
    /// Seconds from the latest Countdown message, and the value from which the victory run-down
    /// starts.
    /// </summary>
    private int _countdown;
    private int _totalStar;
    /// <summary>
    /// Not null only while a run-down exists, because killing the tween clears it.
    /// </summary>
    private Tween? _victoryTween;

    public required ScriptableCommand MagnifierCommand { get; set; }

    public required ScriptableCommand AgitatorCommand { get; set; }

    public required Text CountdownText { get; set; }

    public required Text LevelText { get; set; }

    public required PropsButton Magnifier { get; set; }

    public required PropsButton Agitator { get; set; }

    public required PropsCollect MagnifierCollect { get; set; }

    public required PropsCollect AgitatorCollect { get; set; }

    /// <summary>Without it, as in the tutorial, no value pack is offered.</summary>
    public BundleMapList? BundleValueAddedList { get; set; }

    /// <summary>The home screen's offers; the level shows none of them.</summary>
    public BundleList? HomeList { get; set; }

    private PropControl[] Props => [_agitator, _magnifier];

    /// <summary>
    /// Minutes are not wrapped into hours: 125 gives "02:05" and 3600 gives "60:00".
    /// </summary>
    public static string FormatTime(int seconds) => $"{seconds / 60:00}:{seconds % 60:00}";

    protected override void OnCreate()
    {
        _magnifier = new PropControl(ItemNames.Magnifier, UnlockLevels.Magnifier, Magnifier, MagnifierCollect).AddTo(this);
        _agitator = new PropControl(ItemNames.Agitator, UnlockLevels.Agitator, Agitator, AgitatorCollect) { Sound = "Shuffle" }.AddTo(this);
    }

    public override Task OnRouteEnterAsync()
    {
        CountdownText.Value = FormatTime(Route.Query.GetInt("Countdown"));
        // A query without a level keeps the one already known. This must come before
        // CheckPropsState, which locks by _levelId.
        ShowLevel(Route.Query.TryGetInt("Level", out var level) ? level : _levelId);
        CheckPropsState();
        return base.OnRouteEnterAsync();
    }

    protected override void OnStart()
    {
        Store.Player.IsUnlimitedPowerWhenOver = false;
        Logger.Log("MainGameView Start");
        Array.ForEach(Props, prop => prop.SubscribePropsCollect().AddTo(this));
        Listen<GameUI.Countdown>(message => OnCountdown(message.Time));
        Listen<GameUI.Level>(message => ShowLevel(message.LevelId));
        Listen<GameUI.AddStars>(message => _totalStar = message.Stars);
        Listen<GameUI.Play>(_ => ResetView());
        Listen<GameUI.VictorySnap>(_ => RunCountdownDown());
        Listen<GameUI.VictoryAdShow>(_ => ToggleRunDown());
        Listen<GameUI.GameStarted>(_ => OnGameStarted());
        // Sets leftover free uses to zero. The guide grants its free use on GameStarted, so a
        // reset after that would take it away again.
        ResetPropsFreeCount();
        BindMagnifier(MagnifierCommand);
        BindAgitator(AgitatorCommand);
        Advertiser.Instance.ShowBanner("level");
    }

    /// <summary>
    /// Ties the subscription to this screen, so that messages stop reaching it once it is gone.
    /// </summary>
    private void Listen<T>(Action<T> handler) => Receive<T>().Subscribe(handler).AddTo(this);

    /// <summary>
    /// A later call replaces the command that OnStart bound.
    /// </summary>
    public void BindMagnifier(IReactiveCommand command) => _magnifier.Bind(command);

    public void BindAgitator(IReactiveCommand command) => _agitator.Bind(command);

    private void OnCountdown(int seconds)
    {
        CountdownText.Value = FormatTime(seconds);
        PropsTrackTool.Instance.TimeRemain = _countdown = seconds;
    }

    /// <summary>
    /// The assignment inside the text also stores the level, so showing a level and remembering it
    /// cannot drift apart.
    /// </summary>
    private void ShowLevel(int levelId) => LevelText.Value = $"Level {_levelId = levelId}";

    public void ResetView()
    {
        // Stops a run-down that is still going, which would otherwise keep overwriting the
        // countdown text of the new round.
        _victoryTween?.Kill();
        // Undoes the closing in RunCountdownDown; without it the buttons would go on ignoring
        // taps.
        Array.ForEach(Props, prop => prop.IsOpen = true);
        CheckPropsState();
        ResetPropsFreeCount();
        _totalStar = 0;
    }

    public void CheckPropsState() => Array.ForEach(Props, prop => prop.ApplyLock(_levelId));

    public void ResetPropsFreeCount() => Array.ForEach(Props, prop => prop.DropFreeUses());

    private void OnGameStarted()
    {
        if (new ValuePackOffer(BundleValueAddedList).GetRecommendBundle() is not { } bundle)
        {
            ShowGuide();
            return;
        }

        bundle.StartBundleTimeNeeded();
        // The guide waits until the offer is closed, so the two do not overlap. Without a bundle
        // it starts at once.
        BundleResult.Show(ChargingBundleView.Path, bundle, closed: ShowGuide);
    }

    public void ShowGuide()
    {
        // Applies at a prop's exact unlock level and only while its guide is unseen. The guide is
        // marked as seen as it starts, so a second call does not grant another free use.
        foreach (var prop in Props.Where(prop => prop.NeedsGuideAt(_levelId)))
            prop.ShowPropGuideAnim(Token).Detach();
    }

    private void RunCountdownDown()
    {
        Array.ForEach(Props, prop => prop.IsOpen = false);
        // Only the text runs down; _countdown keeps the time that was left at the win.
        _victoryTween = Tweens.To(_countdown, 0, RunDownSeconds, seconds => CountdownText.Value = FormatTime(seconds))
            .Link(Node).WhenKilled(() => _victoryTween = null);
        PropsTrackTool.Instance.Clear();
    }

    /// <summary>
    /// The same message both pauses and resumes: the first one halts the run-down, the next lets it
    /// go on. With no run-down, nothing happens.
    /// </summary>
    private void ToggleRunDown()
    {
        if (_victoryTween is { IsPaused: true })
            _victoryTween.Play();
        else
            _victoryTween?.Pause();
    }

    [Audio("Boo")]
    public void OnPauseClick() => Aspect.Run(this, () =>
    {
        // Stars is the last total received since ResetView, or 0 if none has come.
        var query = Core.Routing.Router.CreateQuery(("NextLevel", _levelId), ("Stars", _totalStar));
        Router.Push(("/Pause", query));
    });

    /// <summary>Only plays the click sound. The prop itself is used through the command that its button is bound to.</summary>
    [Audio("Boo")]
    public void OnFindClick() => Aspect.Run(this, static () => { });

    /// <inheritdoc cref="OnFindClick"/>
    [Audio("Boo")]
    public void OnAgitatorClick() => Aspect.Run(this, static () => { });

    protected override void OnDestroy() => Advertiser.Instance.HideBanner();
}

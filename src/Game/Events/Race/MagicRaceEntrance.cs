using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Events.Race.Screens;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using static Vantrel.Game.Events.Race.Logics.MagicRaceRoutes;

namespace Vantrel.Game.Events.Race;

/// <summary>
/// The race button of the home screen. This component hides it before the level that unlocks it. It sits on a node above the button, so it
/// stays active itself.
/// </summary>
public sealed class MagicRaceUnlock : Controller
{
    private bool _isUnlocked;

    public required Node Entrance { get; set; }

    /// <summary>Whether the event is switched on; see <see cref="OnActiveNext"/>.</summary>
    public Observable<bool> Activation { get; set; } = Observable.Empty<bool>();

    public static bool IsMagicRaceUnlocked(int level) => level >= UnlockLevels.MagicRace;

    protected override IDisposable AddHandler() => Disposable.Combine(
        ReactStore.Store.Instance.Player.MainLevel.Subscribe(level => SetEntranceActive(_isUnlocked = IsMagicRaceUnlocked(level))),
        Activation.Subscribe(OnActiveNext));

    public void OnActiveNext(bool active)
    {
        if (_isUnlocked)
            SetEntranceActive(active);
    }

    public void SetEntranceActive(bool active) => Entrance.SetActive(active);
}

/// <summary>The words on the button: a call to start, or the time left and the player's place.</summary>
public sealed class MagicRaceEntrance : Controller
{
    public required MagicRaceChannel Channel { get; set; }

    public required IReadOnlyList<Text> TitleTexts { get; set; }

    public required Text RankText { get; set; }

    /// <summary>The badge behind the player's place. It is shown only while the place is.</summary>
    public Graphic? RankBadge { get; set; }

    protected override IDisposable AddHandler() => Disposable.Combine(
        Channel.PlayerRank.SubscribeToText(RankText),
        Channel.RaceState.Subscribe(ShowState),
        Channel.RemainingTime.Where(_ => Channel.RaceState.Value == RaceState.Joined)
            .Subscribe(left => ShowTitle(MagicRaceChannel.FormatTime(left))));

    private void ShowState(RaceState state)
    {
        RankText.Enabled = state == RaceState.Joined;
        RankBadge?.Enabled = RankText.Enabled;
        if (state == RaceState.NoJoin)
            ShowTitle("Start Race!");
    }

    private void ShowTitle(string title)
    {
        foreach (var text in TitleTexts)
            text.Value = title;
    }
}

/// <summary>Brings the place on the button up to date, without moving the race.</summary>
public sealed class MagicRaceRankController : Component
{
    public required MagicRaceChannel MagicRaceChannel { get; set; }

    public void OnRankUpdate()
    {
        var store = Director.Instance.Store;
        if (store.MagicRaceConductor is not { IsJoined: true } conductor)
            return;

        conductor.UpdatePlayerPreviewRank();
        MagicRaceChannel.PlayerRank.Value = conductor.GetPlayerPreviewRank();
        store.CommitMagicRace();
    }

    /// <summary>The others race on while the home screen stays open, so the place is looked up again every minute.</summary>
    protected override void OnStart()
    {
        OnRankUpdate();
        MagicRaceChannel.RemainingTime.Select(left => Math.Floor(left.TotalMinutes)).DistinctUntilChanged().Skip(1)
            .Subscribe(_ => OnRankUpdate()).AddTo(this);
    }
}

/// <summary>Opens the race from the home screen: at a tap on the button, and by itself for a player who has yet to be asked.</summary>
public sealed class MagicRaceEntranceController : Component
{
    public required MagicRaceChannel MagicRaceChannel { get; set; }

    public required View HomeView { get; set; }

    public required BoolReference IsSceneLeaving { get; set; }

    public void OnPushMagicRaceOpen()
    {
        if (NeedPushMagicRace())
            PushMagicRaceOpen();
    }

    public bool NeedPushMagicRace() =>
        !UIPreferences.MagicRaceRefused && !IsNotActivated() && !IsNotUnlocked()
        && !HomeView.IsPaused && !IsSceneLeaving.Value && IsNotJoin();

    [Audio("Boo")]
    public void OnMagicRaceClick() => Aspect.Run(this, IsNotJoin() ? PushMagicRaceOpen : PushMagicRaceProgress);

    private static void PushMagicRaceOpen() =>
        GetRouter().Push(Offer(FromHome, MagicRaceOpen.FirstDescription, Router.CreateQuery(("NextLevel", GetPlayer().MainGameLevel))));

    private static void PushMagicRaceProgress() => GetRouter().Push(Progress(FromHome));

    private bool IsNotActivated() => !MagicRaceChannel.IsActivated.Value;

    private static bool IsNotUnlocked() => !MagicRaceUnlock.IsMagicRaceUnlocked(GetPlayer().MainGameLevel);

    private bool IsNotJoin() => MagicRaceChannel.RaceState.Value == RaceState.NoJoin;

    private static Player GetPlayer() => Director.Instance.Store.Player;

    private static IRouter GetRouter() => Router.Current;
}

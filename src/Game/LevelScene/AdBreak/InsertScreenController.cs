using Vantrel.Game.Ads;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>Decides whether a level may be interrupted by the offer of big items for an ad, and opens it.</summary>
public sealed class InsertScreenController : SingletonMono<InsertScreenController>
{
    private const string CoolDownKey = "adbreak_cd";
    private const int DefaultCoolDown = 90;
    private const int FirstLevel = 7;

    private IGame? _game;
    private int _coolDown;
    private bool _isActive;

    public required Timer LevelBiggyTimer { get; set; }
    public required AssetRef<Template> InsertScreenObj { get; set; }

    /// <summary>The parent of the screen; hidden while no break runs.</summary>
    public required Node InsertScreenRoot { get; set; }

    public required SoundClip InoutAudio { get; set; }

    public InsertScreenData Data { get; } = new();

    /// <summary>Tracks which items were merged or made big. The break's screen works on the same object.</summary>
    public BiggyGroups Groups { get; } = new();

    public bool Advertise => Data.Advertise;
    public float Time => Data.Time;
    public bool IsMagic => Data.IsMagic;
    public bool IsMergeEnd => Data.IsMergeEnd;

    protected override void OnCreate()
    {
        base.OnCreate();
        InsertScreenRoot.SetActive(false);
        _coolDown = int.TryParse(new RemoteEventJsonStorage(CoolDownKey).Load().Value, out var seconds) ? seconds : DefaultCoolDown;
    }

    /// <summary>Switches breaks on or off, and hands over the level.</summary>
    public void TransitionInsertData(bool isActive, bool isMergeEnd, IGame? game)
    {
        _isActive = isActive;
        if (game is null)
            return;

        _game = game;
        Data.IsMergeEnd = isMergeEnd;
        Groups.Record(game);
    }

    public void TransitionData(float time, bool isMagic, bool isMergeEnd, IGame? game)
    {
        _game ??= game;
        Data.Time = time;
        Data.IsMagic = isMagic;
        Data.IsMergeEnd = isMergeEnd;
    }

    public bool CheckShow()
    {
        Data.Time = GetTimeNow();
        if (_game is { Level.Identifier: < FirstLevel } || !_isActive)
            return false;

        Log.Info($"insertmessage:{Advertise}  {IsMagic} {IsMergeEnd} {Time}");
        if (!Advertise || IsMagic || Time > 0)
            return false;

        Data.IsMergeEnd = false;
        return _game is not ({ IsFailed: true } or { IsVictory: true });
    }

    public void CheckShowPanel()
    {
        if (_game is not { } game || !CheckShow() || !CanReward(game))
            return;

        game.Pause(stopsClock: true);
        InsertScreenRoot.SetActive(true);
        Tracker.SendEvent("biggy_pv", ("level_id", game.Level.Identifier));
        var screen = InsertScreenObj.Get().Instantiate(InsertScreenRoot);
        screen.GetBelow<StatePlayer>()?.Unscaled = true;
        Sounder.Instance.Play(AudioReference.Create(InoutAudio, AudioType.SoundEffect, 1));
        var view = screen.Require<InsertScreenView>();
        view.TransitionData(Data, Groups, game, _coolDown, LevelBiggyTimer);
        view.OnRouteEnterAsync().Detach();
    }

    /// <summary>No one should watch an ad for nothing, or wait for one in vain.</summary>
    private bool CanReward(IGame game) => Groups.HasCandidate(game) && Advertiser.Instance.HasRewardAd(InsertScreenView.AdScene);

    /// <summary>Starts the cool-down.</summary>
    public void StartTime() => LevelBiggyTimer.StartTiming(_coolDown);

    /// <summary>The seconds of the cool-down that are left.</summary>
    public float GetTimeNow() => LevelBiggyTimer.GetTimeNow();

    public void DebugReduceTime() => LevelBiggyTimer.ChangeTargetTime(0);

    /// <summary>Forgets the groups of the last level.</summary>
    public void Reset() => Groups.Reset();
}

/// <summary>What decides whether a break may open.</summary>
public sealed class InsertScreenData
{
    /// <summary>Whether breaks are wanted at all.</summary>
    public bool Advertise { get; set; }

    /// <summary>The seconds of the cool-down that were left at the last check.</summary>
    public float Time { get; set; }

    /// <summary>A magic tile is at work.</summary>
    public bool IsMagic { get; set; }

    public bool IsMergeEnd { get; set; }
}

using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Foundation.Archiving.Objects;
using Vantrel.Game.Core.Records;
using Vantrel.Game.Core.State;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Lives;

/// <summary>The player's lives: their count, their refill over time, and stretches of unlimited lives. Every change is saved.</summary>
public sealed class PowerManager
{
    public const int MaxPower = 5;
    public const int SecondsPerMinute = 60;

    private const string NewUserKey = "KeySendNewUserLifeGetFlg";

    private static readonly HostLocal<PowerManager> _instance = new(() => new PowerManager());

    private (long Seconds, string Text) _shownTime = (0, "00:00");
    private long _savedTime;

    private PowerManager()
    {
        Timer = new FixedDurationTimer(this);
        Start();
    }

    public static PowerManager Instance => _instance.Value;

    public IJsonArchive<PowerPreference> Storage { get; } = Archives.GetArchive<IJsonArchive<PowerPreference>>("powerStorage");

    /// <summary>Remembers that a new player's lives were reported.</summary>
    public static IPreferenceArchive Archive => Archives.GetArchive<IPreferenceArchive>("powerStorageCache");

    public FixedDurationTimer Timer { get; }

    public UnlimitedPowerProp Prop { get; } = new();

    /// <summary>
    /// The stretch before that one, if it seemed over without having been played out. It comes back when the system's clock was only
    /// ahead, and is put right.
    /// </summary>
    private UnlimitedPowerProp EarlierProp { get; } = new();

    /// <summary>Seconds of unlimited lives that were won and start when the player has seen them arrive.</summary>
    public long UnReleaseUd { get; private set; }

    /// <summary>The purchases whose unlimited lives have been given. They are saved with the next change.</summary>
    public Receipts? Receipts { get; set; }

    /// <summary>The number of lives. Setting it to less than 0 or more than 5 is ignored.</summary>
    public int Power
    {
        get;
        set
        {
            if (value is < 0 or > MaxPower || value == field)
                return;

            field = value;
            SetPowerCountProperty();
            if (IsFull)
                Timer.Cancel();
            else
                Timer.Start();
            PowerChange.CreateInstance().Publish();
        }
    }

    public bool IsFull => Power >= MaxPower;

    public bool IsUnlimited => Prop.IsTiming;

    public bool HasPower => Power > 0 || IsUnlimited;

    public string PowerText => IsUnlimited ? "∞" : Power.ToString();

    public string TimingText => IsUnlimited ? TimeText(Prop.TickTimes) : IsFull ? "FULL" : TimeText(Timer.TickTimes);

    /// <summary>The lives bars ask for this text in every frame, so it is built only when the second changes.</summary>
    private string TimeText(long seconds)
    {
        if (seconds != _shownTime.Seconds)
            _shownTime = (seconds, $"{seconds / SecondsPerMinute:D2}:{seconds % SecondsPerMinute:D2}");
        return _shownTime.Text;
    }

    private void Start()
    {
        Restore(Storage.Value ?? new PowerPreference());

        // Saving begins only now, so that a half-restored state never reaches the file.
        Broker.Default.Subscribe<PowerChange>(_ => Save());
        Save();
        FrameLoop.Add(FrameStep.Watchers, RegainEarlierTime);
        FrameLoop.Add(FrameStep.Watchers, SaveUnlimitedTime);
    }

    /// <summary>The later stretch then counts as what it would have been: one that has lengthened the earlier one.</summary>
    private void RegainEarlierTime()
    {
        if (!EarlierProp.IsTiming)
            return;
        Prop.Begin(EarlierProp.UnlimitedStartedTime, EarlierProp.UnlimitedDuration + Prop.UnlimitedDuration, EarlierProp.UnlimitedPlayed);
        EarlierProp.Begin(startedTime: 0, duration: 0, played: 0);
        PowerChange.CreateInstance().Publish();
    }

    /// <summary>Saves after each minute of unlimited lives, and when the system's clock was changed by a minute or more.</summary>
    private void SaveUnlimitedTime()
    {
        if (IsUnlimited && Math.Abs(Clock.UnixSeconds - _savedTime) >= SecondsPerMinute)
            Save();
    }

    private void Restore(PowerPreference record)
    {
        Receipts = record.Receipts;
        Timer.SeekTo(record.StartedTime);
        if (record is { UnlimitedPropStarted: > 0, UnlimitedDuration: > 0 })
            Prop.Begin(record.UnlimitedPropStarted, record.UnlimitedDuration, record.UnlimitedPlayed);
        EarlierProp.Begin(record.EarlierPropStarted, record.EarlierDuration, record.EarlierPlayed);
        RegainEarlierTime();

        if (record.UnReleaseUnlimitedDuration > 0)
            AddUnlimitedDuration(record.UnReleaseUnlimitedDuration);

        // Power is still 0 here, so IsTiming is false only if no period was running or five whole ones have passed, and in both cases the
        // lives are full. Otherwise the saved count is taken, and the timer adds the lives earned meanwhile over the next frames.
        Power = Timer.IsTiming ? Math.Clamp(record.Power, 0, MaxPower) : MaxPower;
        Timer.Start();
    }

    private void Save()
    {
        Storage.Value = new PowerPreference
        {
            StartedTime = Timer.StartedTimestamp,
            Power = Power,
            UnlimitedPropStarted = Prop.UnlimitedStartedTime,
            UnlimitedDuration = Prop.UnlimitedDuration,
            UnlimitedPlayed = Prop.UnlimitedPlayed,
            EarlierPropStarted = EarlierProp.UnlimitedStartedTime,
            EarlierDuration = EarlierProp.UnlimitedDuration,
            EarlierPlayed = EarlierProp.UnlimitedPlayed,
            UnReleaseUnlimitedDuration = UnReleaseUd,
            Receipts = Receipts,
        };
        Storage.Save().Detach();
        _savedTime = Clock.UnixSeconds;
    }

    /// <summary>
    /// Whether starting a level costs a life. This has a side effect: if lives are unlimited now, that is remembered, so a retry
    /// stays free even if the unlimited time runs out before the player starts it.
    /// </summary>
    public bool ShouldCostPower()
    {
        var player = ReactStore.Store.Instance.Player;
        player.IsUnlimitedPowerWhenOver |= IsUnlimited;
        return !player.IsUnlimitedPowerWhenOver;
    }

    public void CostForGameStart()
    {
        if (ShouldCostPower())
            Cost(SceneForPower.gameStart);
    }

    /// <summary>Gives back the life of a start that has failed.</summary>
    public void ReturnForGameStart()
    {
        if (ShouldCostPower())
            Power++;
    }

    public void Cost(SceneForPower scene)
    {
        if (IsUnlimited)
            return;

        Power--;
        Tracker.SendEvent("life_use", Tracker.CurrentLevelId, ("scene", scene.ToString()), ("current", Power));
    }

    public void IncrementForGameWin() => Gain(1, SceneForPower.gameWin);

    public void Increment() => Gain(1, SceneForPower.timeReplenish);

    public void MakeFull(SceneForPower sceneForPower)
    {
        if (!IsFull)
            Gain(MaxPower - Power, sceneForPower);
    }

    private void Gain(int amount, SceneForPower scene)
    {
        Power += amount;
        SendLifeGet(scene, amount);
    }

    private void SendLifeGet(SceneForPower scene, int amount) =>
        Tracker.SendEvent("life_get", Tracker.CurrentLevelId, ("scene", scene.ToString()), ("current", Power), ("amount", amount));

    /// <summary>Starts or lengthens unlimited lives by that many seconds.</summary>
    public void AddUnlimitedDuration(long duration)
    {
        if (!IsUnlimited && Prop.Unplayed > EarlierProp.Unplayed)
            EarlierProp.Begin(Prop.UnlimitedStartedTime, Prop.UnlimitedDuration, Prop.UnlimitedPlayed);
        Prop.Start(duration);
    }

    /// <summary>Sets the seconds of unlimited lives that wait to be started, in place of any that were waiting.</summary>
    public void AddUnReleaseDuration(long duration)
    {
        UnReleaseUd = duration;
        PowerChange.CreateInstance().Publish();
    }

    /// <summary>Starts the unlimited lives that are waiting, if there are any.</summary>
    public void SyncUnlimitedDuration()
    {
        if (UnReleaseUd is var duration and > 0)
        {
            UnReleaseUd = 0;
            AddUnlimitedDuration(duration);
        }
    }

    public void SendLifeGetForNewUser()
    {
        if (Archive.GetBool(NewUserKey))
            return;

        SendLifeGet(SceneForPower.newUser, Power);
        Archive.SetBool(NewUserKey, true);
    }

    public void SetPowerCountProperty() => Tracker.SetUserProperty("life", Power.ToString());
}

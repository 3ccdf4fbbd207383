using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Race;

/// <summary>Someone who takes part in a race.</summary>
public interface IMagicRacer
{
    string Name { get; }

    int LevelCompleted { get; }
}

/// <summary>The player as a racer.</summary>
public sealed class MagicRacePlayer : IMagicRacer, IIdentifiable
{
    public int Identifier { get; init; }

    /// <summary>Never stored: the progress page takes it from the profile at each opening.</summary>
    public string Name { get; set; } = "";

    [Stored("levelCompleted")] public int LevelCompleted { get; private set; }

    public void AddCompletedLevel(int count) => LevelCompleted += Math.Max(1, count);

    public override string ToString() =>
        $"{nameof(Identifier)}: {Identifier}, {nameof(Name)}: {Name}, {nameof(LevelCompleted)}: {LevelCompleted}";
}

/// <summary>A simulated rival, whose wins are a function of the clock: evenly spread over its daily window, and none outside it.</summary>
public sealed class MagicRaceRobot(int identifier = 0, string name = "", int speed = 0) : IMagicRacer, IIdentifiable
{
    private DateTime _raceStartTime;

    [Stored("identifier")] public int Identifier { get; } = identifier;

    [Stored("name")] public string Name { get; } = name;

    /// <summary>It never falls, and runs on past the race's target.</summary>
    [Stored("levelCompleted")] public int LevelCompleted { get; private set; }

    /// <summary>Levels won in a whole window.</summary>
    [Stored("speed")] public int Speed { get; } = speed;

    public OnlineTimeSpan OnlineTimeSpan { get; set; } = OnlineTimeSpan.Default;

    public void SetRaceStartTime(DateTime time) => _raceStartTime = time;

    public void UpdateFromNow(DateTime now)
    {
        Logger.Log($"{Name} : RaceStartTime : {_raceStartTime}");
        if (now < _raceStartTime)
            return;
        LevelCompleted = Math.Max(LevelCompleted, CalculateCompletedLevel(now));
        Logger.Log($"{Name} : LevelCompleted : {LevelCompleted}");
    }

    public int CalculateCompletedLevel(DateTime end)
    {
        var windows = OnlineTimeSpan.CalculateOnlineTime(_raceStartTime, end).TotalSeconds / OnlineTimeSpan.TotalOnlineTime.TotalSeconds;
        return (int)MathF.Round((float)windows * Speed, MidpointRounding.ToEven);
    }

    public override string ToString() =>
        $"{nameof(Identifier)}: {Identifier}, {nameof(Name)}: {Name}, {nameof(LevelCompleted)}: {LevelCompleted}, " +
        $"{nameof(OnlineTimeSpan)}: {OnlineTimeSpan}, {nameof(Speed)}: {Speed}";
}

/// <summary>The times of day between which a robot plays.</summary>
public readonly record struct OnlineTimeSpan(TimeSpan OnlineTime, TimeSpan OfflineTime)
{
    public static OnlineTimeSpan Default { get; } = new(TimeSpan.FromHours(8), TimeSpan.FromHours(23));

    public TimeSpan TotalOnlineTime => OfflineTime - OnlineTime;

    public static TimeSpan Multiply(TimeSpan span, int times) => TimeSpan.FromSeconds(span.TotalSeconds * times);

    /// <summary>
    /// The time played between two moments. If the start lies after that day's <see cref="OfflineTime"/>, the time between the two
    /// is subtracted, so the result may be negative.
    /// </summary>
    public TimeSpan CalculateOnlineTime(DateTime start, DateTime end)
    {
        if (start >= end)
            return TimeSpan.Zero;

        var from = start.TimeOfDay > OnlineTime ? start.TimeOfDay : OnlineTime;
        var to = end.TimeOfDay < OnlineTime ? OnlineTime : end.TimeOfDay > OfflineTime ? OfflineTime : end.TimeOfDay;
        return to - from + Multiply(TotalOnlineTime, (end.Date - start.Date).Days);
    }

    public override string ToString() => $"[{OnlineTime} : {OfflineTime}]";
}

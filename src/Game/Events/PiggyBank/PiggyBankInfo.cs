namespace Vantrel.Game.Events.PiggyBank;

/// <summary>The saved piggy bank. The notices and counters belong to one filling, from break to break.</summary>
public sealed class PiggyBankInfo
{
    [Stored("unlocked")] public bool Unlocked { get; set; }

    [Stored("progress")] public int Progress { get; set; }

    [Stored("clickCountAfterFull")] public int ClickCountAfterFull { get; set; }

    [Stored("isFirstSettlement")] public bool IsFirstSettlement { get; set; } = true;

    [Stored("isFirstOverHalf")] public bool IsFirstOverHalf { get; set; } = true;

    [Stored("isFirstFull")] public bool IsFirstFull { get; set; } = true;

    /// <summary>How often the dialog was shown while the jar was breakable but not full.</summary>
    [Stored("halfFullShow")] public int HalfFullShow { get; set; }

    [Stored("fullShow")] public int FullShow { get; set; }

    /// <summary>What the jar held when it was last broken; absent before the first time.</summary>
    [Stored("lastPayout")] public int? LastPayout { get; set; }
}

namespace Vantrel.Game.Events.Race;

// INTERIM: the race model replaces this with the real record. The store and the loading tasks call these members.
public sealed class MagicRaceConductor
{
    [Stored("isJoined")] public bool IsJoined { get; set; }

    [Stored("round")] public int Round { get; set; } = 1;

    [Stored("maxRobotId")] public int MaxRobotId { get; set; }

    public MagicRace? MagicRace { get; set; }

    public bool IsPlayerCompleted() => false;

    public void UpdateTime() { }

    public void UpdateRace() { }

    public int GetPlayerRank() => 1;
}

public sealed class MagicRace
{
    public bool IsTimeOut => false;
}

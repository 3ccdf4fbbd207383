namespace Vantrel.Game.Home.Records;

/// <summary>What a level brought: the level scene hands it to the home screen's celebrations.</summary>
public sealed record GameRecord
{
    /// <summary>0 until the record is saved.</summary>
    public int Id { get; set; }

    public int LevelId { get; set; }

    public bool IsWin { get; set; }

    /// <summary>After any multiplication on the victory screen.</summary>
    public int StarsAmount { get; set; }

    /// <summary>The level chests that this level has filled.</summary>
    public int LevelChestCount { get; set; }

    /// <summary>The star chests that its stars have filled.</summary>
    public int StarsChestCount { get; set; }

    public bool IsPackUnlocked { get; set; }

    /// <summary>1 while this level or a later one brings a pack, else 0.</summary>
    public int PackProgress { get; set; }
}

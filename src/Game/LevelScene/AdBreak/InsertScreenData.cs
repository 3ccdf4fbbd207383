namespace Vantrel.Game.LevelScene.AdBreak;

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

namespace Vantrel.Game.Core;

/// <summary>The first level that is played with each feature. The packs of toys have theirs in the level tables.</summary>
public static class UnlockLevels
{
    /// <summary>The victory screen's offer to multiply the stars.</summary>
    public const int StarMultiplier = 3;

    public const int BoxAdder = 5;
    public const int MagicTiles = 7;
    public const int Magnifier = 10;
    public const int Agitator = 15;
    public const int Magnet = 20;
    public const int MagicRace = 20;
    public const int Stopwatch = 25;
    public const int WizardHat = 30;
}

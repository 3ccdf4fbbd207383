namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>The order of the steps within the awaited and the ending queue. The automatic queue ignores it.</summary>
internal static class StepPriority
{
    public const int Stars = 0;
    public const int StarsOpen = 1;
    public const int LevelChest = 5;
    public const int LevelOpen = 6;
    public const int PackUnlock = 15;
    public const int PackOpen = 16;
    public const int PigBank = 18;
    public const int PigBankOpen = 19;
    public const int RaceOpen = 20;
    public const int RaceProgress = 21;
    public const int RaceFinish = 22;
    public const int MagicHat = 23;
    public const int NewChest = 900;
    public const int NextLevelPanel = 1000;
    public const int Interactive = 1001;
}

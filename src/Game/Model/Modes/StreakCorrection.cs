namespace Vantrel.Game.Model.Modes;

/// <summary>Makes levels fuller for a player who keeps winning with the wizard hat.</summary>
internal static class StreakCorrection
{
    private const int MostGroups = 60;
    private const int FreeWins = 3;
    private const int GroupsPerWin = 3;

    /// <summary>The number of groups to add to a board that has <paramref name="groups"/> of them.</summary>
    public static int GetCorrectionCount(int groups, int streak)
    {
        Note($"模型总数为{groups}");
        if (groups >= MostGroups)
            return None("模型总数>=60不进行修正");

        Note($"连胜总数为{streak}");
        if (streak <= FreeWins)
            return None("连胜总数小于4不进行修正");

        var earned = GroupsPerWin * (streak - FreeWins);
        var added = Math.Min(earned, MostGroups - groups);
        if (added < earned)
            Note("连胜模型修正3*（n-3已超过60，不再增加");
        Note($"连胜模型修正组数={added}");
        return added;
    }

    private static int None(string reason)
    {
        Note(reason);
        return 0;
    }

    public static void Note(string line) => Log.Info($"WizardHatStreak=={line}");
}

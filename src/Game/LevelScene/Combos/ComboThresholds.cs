namespace Vantrel.Game.LevelScene.Combos;

/// <summary>The combo counts at which an effect comes: each listed one, and every count beyond the highest.</summary>
public static class ComboThresholds
{
    public static bool NeedReset(int comboValue) => comboValue < 2;

    public static bool AreMetBy(this IReadOnlyList<int> thresholds, int comboValue) =>
        thresholds.Contains(comboValue) || comboValue > thresholds.Max();
}

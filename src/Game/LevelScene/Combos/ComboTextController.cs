/*
 * Fires a floating text when a combo count is listed or beyond the highest listed, and calls back
 * those still showing when it falls below 2.
 */
namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Sends up the floating count at certain combo counts, in the look of the highest one reached.</summary>
public sealed class ComboTextController : Component
{
    public required ComboTextShooter ComboTextShooter { get; set; }
    public required IReadOnlyList<int> RaiseComboValues { get; set; }

    public void OnComboChange(int comboValue)
    {
        if (ComboThresholds.NeedReset(comboValue))
            CancelFired();
        else if (NeedFire(comboValue))
            RaiseFire(comboValue);
    }

    /// <summary>
    /// With 3, 5 and 8 listed, 5 gives 2 - 1 = 1 and 9 gives 2. A count below 3 would give -1, but
    /// NeedFire lets none through.
    /// </summary>
    public int GetComboLevel(int comboValue) => RaiseComboValues.Count(threshold => threshold <= comboValue) - 1;

    public bool NeedFire(int comboValue) => RaiseComboValues.AreMetBy(comboValue);

    public void RaiseFire(int comboValue) => ComboTextShooter.Fire(comboValue, GetComboLevel(comboValue));

    public void CancelFired() => ComboTextShooter.CancelFiredComboText();
}

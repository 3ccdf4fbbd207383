/*
 * Turns each combo count into a call on the explosion: below 2 it takes back the bursts still
 * showing, and at a listed count or beyond the highest it sets one off.
 */
namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Sets off the explosion at certain combo counts.</summary>
public sealed class ComboExplosionController : Component
{
    public required ComboExplosion ComboExplosion { get; set; }
    public required IReadOnlyList<int> RaiseComboValues { get; set; }

    public void OnComboChange(int comboValue)
    {
        if (ComboThresholds.NeedReset(comboValue))
            CancelBurst();
        else if (NeedBurst(comboValue))
            RaiseBurst();
    }

    /// <summary>
    /// The list must hold at least one value, because Max throws on an empty one.
    /// </summary>
    public bool NeedBurst(int comboValue) => RaiseComboValues.AreMetBy(comboValue);

    public void RaiseBurst() => ComboExplosion.Burst();

    public void CancelBurst() => ComboExplosion.CancelBurstExplosion();
}

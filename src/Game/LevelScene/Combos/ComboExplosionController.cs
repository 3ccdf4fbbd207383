namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Sets off the explosion at certain combo counts.</summary>
public sealed class ComboExplosionController : Component
{
    public required ComboExplosion ComboExplosion { get; set; }
    public required IReadOnlyList<int> RaiseComboValues { get; set; }

    public void OnComboChange(int comboValue)
    {
        if (ComboThresholds.IsNoCombo(comboValue))
            ComboExplosion.CancelBurstExplosion();
        else if (RaiseComboValues.AreMetBy(comboValue))
            ComboExplosion.Burst();
    }
}

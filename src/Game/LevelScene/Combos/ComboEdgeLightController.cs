/*
 * Switches the light only when the state wanted for a combo count differs from the light's own.
 */
namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Keeps the edge light on from a certain combo count.</summary>
public sealed class ComboEdgeLightController : Component
{
    public required ComboEdgeLight ComboEdgeLight { get; set; }
    public int RaiseStartComboValue { get; set; } = 5;

    public void OnComboChange(int comboValue)
    {
        // With the default of 5, 4 leaves it off, 5 shows it, 6 does nothing and 1 fades it.
        var isWanted = NeedShow(comboValue);
        if (isWanted && !ComboEdgeLight.IsShowing())
            ComboEdgeLight.Show();
        else if (!isWanted && ComboEdgeLight.IsShowing())
            ComboEdgeLight.FadeOut();
    }

    public bool NeedShow(int comboValue) => comboValue >= RaiseStartComboValue;
}

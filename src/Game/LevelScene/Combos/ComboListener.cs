using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Tells the scene of each change of the combo when its merge is seen to end. A reset drops the changes that still wait.</summary>
public sealed class ComboListener : MessageListener<GameUI.Combo>
{
    private readonly Bag _waiting = new();

    public GameEvent<int> OnComboChange { get; } = new();

    protected override void OnMessage(GameUI.Combo combo) => OnComboNext(combo);

    public void OnComboNext(GameUI.Combo combo)
    {
        if (combo.Offset > 0)
        {
            DelayRaiseComboChange(combo.Value, combo.Offset);
            return;
        }

        CancelDelayRaise();
        RaiseComboChange(combo.Value);
    }

    public void DelayRaiseComboChange(int comboValue, float delay) => this.After(delay, () => RaiseComboChange(comboValue)).AddTo(_waiting);

    public void CancelDelayRaise() => _waiting.Clear();

    public void RaiseComboChange(int value) => OnComboChange.Invoke(value);
}

/// <summary>The combo counts at which an effect comes: each listed one, and every count beyond the highest.</summary>
public static class ComboThresholds
{
    public static bool NeedReset(int comboValue) => comboValue < 2;

    public static bool AreMetBy(this IReadOnlyList<int> thresholds, int comboValue) =>
        thresholds.Contains(comboValue) || comboValue > thresholds.Max();
}

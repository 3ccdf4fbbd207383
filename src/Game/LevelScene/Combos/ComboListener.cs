using Vantrel.Game.Core.Messages;
using Vantrel.Game.LevelScene.Listening;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Tells the scene of each change of the combo when its merge is seen to end. A reset drops the changes that still wait.</summary>
public sealed class ComboListener : MessageListener<GameUI.Combo>
{
    private readonly Bag _waiting = new();

    public GameEvent<int> OnComboChange { get; } = new();

    protected override void OnMessage(GameUI.Combo combo)
    {
        if (combo.Offset > 0)
        {
            this.After(combo.Offset, () => OnComboChange.Invoke(combo.Value)).AddTo(_waiting);
            return;
        }

        _waiting.Clear();
        OnComboChange.Invoke(combo.Value);
    }
}

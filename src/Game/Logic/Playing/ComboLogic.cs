using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Tells the screen of the combo, and freezes it while the frost lasts.</summary>
public sealed class ComboLogic : GameLogic, IGameReset
{
    /// <summary>The seconds from the tap that completes a set to the end of its merge.</summary>
    private const float MergeDelay = 0.55f;

    private ICombo? _combo;

    public required BoolReactiveChannel FrozenChannel { get; init; }

    protected override void Join(IGame game)
    {
        if ((_combo = game.GetComponent<ICombo>()) is not { } combo)
            return;
        game.On(combo.ComboCount, count => new GameUI.Combo(count, combo.Countdown.Value, game.IsVictory, MergeDelay).Publish());
        game.On(FrozenChannel.ReactiveProperty, isFrozen => combo.IsFrozen = isFrozen);
    }

    public void OnReset() => new GameUI.Combo(Value: 1, Countdown: 0, IsVictory: false, Offset: 0).Publish();

    public override void OnRelease()
    {
        (_combo as IGameComponent)?.OnRelease();
        _combo = null;
        base.OnRelease();
    }
}

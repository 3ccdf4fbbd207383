using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Tells the screen of the combo, and freezes it while the frost lasts.</summary>
public sealed class ComboLogic : GameLogic, IGameReset
{
    private ICombo? _combo;

    public required BoolReactiveChannel FrozenChannel { get; init; }

    protected override void Join(IGame game)
    {
        RegisterCombo(game);
        RegisterFrozenChannel(game);
    }

    private void RegisterCombo(IGame game)
    {
        if ((_combo = game.GetComponent<ICombo>()) is { } combo)
            game.On(combo.ComboCount, count => Tell(count, combo.Countdown.Value, game.IsVictory));
    }

    /// <summary>
    /// A merge is shown when its animation ends. The end of a combo is shown at once, since the next set earns only one star.
    /// </summary>
    private static void Tell(int count, float countdown, bool isVictory) =>
        new GameUI.Combo(count, countdown, isVictory, Offset: count > 1 ? Combo.MergeSeconds : 0).Publish();

    private void RegisterFrozenChannel(IGame game) => game.On(FrozenChannel.ReactiveProperty, SetComboFrozen);

    private void SetComboFrozen(bool frozen) => _combo?.IsFrozen = frozen;

    public void OnReset() => ResetCombo();

    private static void ResetCombo() => new GameUI.Combo(Value: 1, Countdown: 0, IsVictory: false, Offset: 0).Publish();

    public override void OnRelease()
    {
        (_combo as IGameComponent)?.OnRelease();
        _combo = null;
        base.OnRelease();
    }
}

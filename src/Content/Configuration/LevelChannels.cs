/*
 * Registers the objects through which the parts of a level reach each other: commands, reactive
 * values, the input channel and the observed interaction. Register hands Assets one factory per
 * address, and readers fetch the objects by address, so it has to run before LayoutSwitch or a
 * level logic asks for one.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic;

namespace Vantrel.Content.Configuration;

/// <summary>The channels and commands of <see cref="LevelAssets"/>, and the switch between the two layouts of a level.</summary>
public static class LevelChannels
{
    private const string LayoutSwitchAddress = "Channels/GameUi";

    private static readonly string[] _commands =
    [
        LevelAssets.MagnifierCommandAddress, LevelAssets.AgitatorCommandAddress, LevelAssets.BoxAdderCommandAddress,
        LevelAssets.MagnetCommandAddress, LevelAssets.StopwatchCommandAddress,
        LevelAssets.GoldPurchaseCommandAddress, LevelAssets.GoldReviveCommandAddress, LevelAssets.ReviveCommandAddress,
    ];

    public static BoolReactiveChannel LayoutSwitch => Assets.Require<BoolReactiveChannel>(LayoutSwitchAddress);

    public static void Register()
    {
        // Each address gets a ScriptableCommand of its own, so a further command needs no more
        // than its address in _commands.
        foreach (var address in _commands)
            Assets.Register(address, () => new ScriptableCommand());
        Assets.Register(LevelAssets.ComboFrozenAddress, () => new BoolReactiveChannel());
        Assets.Register(LevelAssets.LevelAddress, () => new IntReactiveChannel());
        Assets.Register(LevelAssets.InputAddress, () => new InputChannel());
        Assets.Register(LevelAssets.InteractionObserverAddress, () => new GameInteractionObserver());
        // The observer is looked up when this factory runs, under the address registered one line
        // above.
        Assets.Register(LevelAssets.InteractionAddress, () => new ObservableGameInteraction(LevelAssets.InteractionObserver));
        Assets.Register(LevelAssets.GameTimeAddress, () => new FloatVariable());
        Assets.Register(LevelAssets.MainVibrationAddress, () => new OneShotVibrationChannel());
        Assets.Register(LayoutSwitchAddress, () => new BoolReactiveChannel { InitialValue = true });
    }
}

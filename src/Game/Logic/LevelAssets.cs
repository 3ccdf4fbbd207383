using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Logic;

/// <summary>The channels and commands through which a level's logics, its scene and its screens meet, by address.</summary>
public static class LevelAssets
{
    public const string MagnifierCommandAddress = "Commands/Magnifier";
    public const string AgitatorCommandAddress = "Commands/Agitator";
    public const string BoxAdderCommandAddress = "Commands/BoxAdder";
    public const string MagnetCommandAddress = "Commands/Magnet";
    public const string StopwatchCommandAddress = "Commands/Stopwatch";
    public const string GoldPurchaseCommandAddress = "Commands/GoldPurchase";
    public const string GoldReviveCommandAddress = "Commands/GoldRevive";
    public const string ReviveCommandAddress = "Commands/Revive";
    public const string ComboFrozenAddress = "Channels/ComboFrozen";
    public const string LevelAddress = "Channels/Level";
    public const string InputAddress = "Channels/Input";
    public const string InteractionObserverAddress = "Channels/InteractionObserver";
    public const string InteractionAddress = "Channels/Interaction";
    public const string GameTimeAddress = "Shared/GameTime";
    public const string MainVibrationAddress = "Vibration/Main";
    public const string NewPackScene = "Scenes/NewPack";

    public static ScriptableCommand MagnifierCommand => Assets.Require<ScriptableCommand>(MagnifierCommandAddress);

    public static ScriptableCommand AgitatorCommand => Assets.Require<ScriptableCommand>(AgitatorCommandAddress);

    public static ScriptableCommand BoxAdderCommand => Assets.Require<ScriptableCommand>(BoxAdderCommandAddress);

    /// <summary>The home scene binds this command too, as it does the stopwatch and gold purchase commands.</summary>
    public static ScriptableCommand MagnetCommand => Assets.Require<ScriptableCommand>(MagnetCommandAddress);

    public static ScriptableCommand StopwatchCommand => Assets.Require<ScriptableCommand>(StopwatchCommandAddress);

    public static ScriptableCommand GoldPurchaseCommand => Assets.Require<ScriptableCommand>(GoldPurchaseCommandAddress);

    public static ScriptableCommand GoldReviveCommand => Assets.Require<ScriptableCommand>(GoldReviveCommandAddress);

    /// <summary>The revive that costs no gold.</summary>
    public static ScriptableCommand ReviveCommand => Assets.Require<ScriptableCommand>(ReviveCommandAddress);

    public static BoolReactiveChannel ComboFrozen => Assets.Require<BoolReactiveChannel>(ComboFrozenAddress);

    /// <summary>The profile's main level, as a level scene saw it last; 0 before the first.</summary>
    public static IntReactiveChannel Level => Assets.Require<IntReactiveChannel>(LevelAddress);

    public static InputChannel Input => Assets.Require<InputChannel>(InputAddress);

    public static GameInteractionObserver InteractionObserver => Assets.Require<GameInteractionObserver>(InteractionObserverAddress);

    /// <summary>What the pointer presses and clicks.</summary>
    public static ObservableGameInteraction Interaction => Assets.Require<ObservableGameInteraction>(InteractionAddress);

    /// <summary>The seconds for which the current level has been played.</summary>
    public static FloatVariable GameTime => Assets.Require<FloatVariable>(GameTimeAddress);

    public static OneShotVibrationChannel MainVibration => Assets.Require<OneShotVibrationChannel>(MainVibrationAddress);
}

/*
 * Gives BoosterSlot what differs between the boosters, so that one class can serve both. Magnet
 * and Stopwatch are each built once and shared, and keep no choice themselves: their delegates
 * reach the preferences and the analytics flags when called.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.LevelStart;

/// <summary>What tells the two boosters of the level-start screen apart.</summary>
public sealed record BoosterKind(string Name, int UnlockLevel, NameForProps ToolName, string BundleId, int PackType)
{
    public static BoosterKind Magnet { get; } =
        new(ItemNames.Magnet, UnlockLevels.Magnet, NameForProps.BoosterUFO, SelectBoosters.UFOBundleID, BundleMap.TypeUFO)
        {
            WasSelected = () => UIPreferences.MagnetSelected,
            RememberSelected = selected => UIPreferences.MagnetSelected = selected,
            MarkUsed = () => PropsTrackTool.Instance.IsUsedBoostUFO = true,
        };

    public static BoosterKind Stopwatch { get; } =
        new(ItemNames.Stopwatch, UnlockLevels.Stopwatch, NameForProps.BoosterExtraTime, SelectBoosters.TimerBundleID, BundleMap.TypeTimer)
        {
            WasSelected = () => UIPreferences.StopwatchSelected,
            RememberSelected = selected => UIPreferences.StopwatchSelected = selected,
            MarkUsed = () => PropsTrackTool.Instance.IsUseBoostExtraTime = true,
        };

    /// <summary>
    /// Asked again whenever the slot is shown unlocked or a bought booster lands, so that the last
    /// saved choice is restored.
    /// </summary>
    public required Func<bool> WasSelected { get; init; }

    /// <summary>
    /// Receives the slot's state after a press, so false once the player has put the booster back.
    /// </summary>
    public required Action<bool> RememberSelected { get; init; }

    /// <summary>Notes for the level's analytics that the booster was taken along.</summary>
    public required Action MarkUsed { get; init; }
}

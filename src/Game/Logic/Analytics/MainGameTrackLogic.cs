/*
 * Builds the start and victory events of a normal level from the game, the player's profile and
 * the timer. The base class calls ReportStart once the play is recorded but before the life is
 * charged, and ReportVictory before TrackerSaver hears of the win.
 */
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>The events of a normal level.</summary>
public sealed class MainGameTrackLogic(Store store, GameTimer gameTimer, ObservableGameInteraction interaction)
    : TrackLogic(store, gameTimer, interaction)
{
    protected override void ReportStart(IGame game, BoosterUsage usage)
    {
        List<EventParameter> parameters =
        [
            ("level_id", $"{game.Level.Identifier}"),
            ("use_ufo", usage.IsMagnetUsed),
            ("use_extra_time", usage.IsStopwatchUsed),
            ("is_first", Attempts == 1),
            From(usage.StartFrom),
            ("wizard", usage.WizardHatLevel),
            ("model_total", game.Entities.Count),
            ("current_life", PowerManager.Instance.Power),
            ("played_counts", Attempts),
        ];
        // The parameter is added only for a tile name that is not empty; without the component or
        // a name, the event has no magic_tiles at all.
        if (game.GetComponent<MagicTileComponent>()?.CurrentMagicTileName is { Length: > 0 } tile)
            parameters.Add(("magic_tiles", tile));
        Tracker.SendEvent("level_pv", [.. parameters]);
    }

    /// <summary>
    /// The win being reported is not yet in WinStreak, so it is added here: a streak of 2 is sent
    /// as 3. The seconds left count as stars: 3 earned with 40 seconds left give 43.
    /// </summary>
    protected override void ReportVictory(IGame game) => Tracker.SendEvent(
        "level_success",
        ("level_id", game.Level.Identifier),
        ("time_in_millis", PlayedMilliseconds),
        ("times", Attempts),
        ("base_time", game.Level.Duration),
        ("star_num", game.EarnedStars + game.SecondsLeft),
        ("box_max_num", game.CollectionSlot.MaxCollectedCount),
        ("combo_max", game.MaxCombo),
        ("win_streak", Player.WinStreak + 1),
        ("failed_streak", TrackerSaver.DefeatCount));
}

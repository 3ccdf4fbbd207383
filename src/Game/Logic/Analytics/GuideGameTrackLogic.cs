/*
 * Fills in the tutorial's events, while the base class decides when they are sent. Joining a game
 * sends tutorial_start, a play sends level_pv, and a victory sends tutorial_end followed by
 * level_success. Attempts, the played time and the "from" parameter come from the base class.
 */
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>The events of the tutorial.</summary>
public sealed class GuideGameTrackLogic(Store store, GameTimer gameTimer, ObservableGameInteraction interaction)
    : TrackLogic(store, gameTimer, interaction)
{
    private static EventParameter WhichGuide => ("which", "core_play");

    protected override void Join(IGame game)
    {
        // The base call subscribes to the combo and the victory; without it ReportVictory would
        // not be reached.
        base.Join(game);
        Tracker.SendEvent("tutorial_start", ("level_id", game.Level.Identifier), WhichGuide);
    }

    /// <summary>
    /// The base class records the play before this call and charges the life after it, so
    /// current_life is the number before the cost.
    /// </summary>
    protected override void ReportStart(IGame game, BoosterUsage usage) => Tracker.SendEvent(
        "level_pv",
        ("level_id", $"{game.Level.Identifier}"),
        ("use_ufo", usage.IsMagnetUsed),
        ("use_extra_time", usage.IsStopwatchUsed),
        ("is_first", Attempts == 1),
        ("wizard", usage.WizardHatLevel),
        ("model_total", game.Entities.Count),
        From("normal_restart"),
        ("current_life", PowerManager.Instance.Power),
        ("played_counts", Attempts));

    /// <summary>
    /// TrackerSaver.OnVictory follows this call, so DefeatCount is read before the win reaches it.
    /// </summary>
    protected override void ReportVictory(IGame game)
    {
        Tracker.SendEvent("tutorial_end", ("level_id", game.Level.Identifier), WhichGuide, ("duration_in_milli", PlayedMilliseconds));
        Tracker.SendEvent(
            "level_success",
            ("level_id", game.Level.Identifier),
            ("time_in_millis", PlayedMilliseconds),
            ("times", Attempts),
            ("box_max_num", game.CollectionSlot.MaxCollectedCount),
            ("combo_max", game.MaxCombo),
            ("win_streak", 1),
            ("star_num", game.EarnedStars),
            ("failed_streak", TrackerSaver.DefeatCount));
    }
}

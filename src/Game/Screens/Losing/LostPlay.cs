/*
 * Gives typed access to the query of a lost play and packs it into analytics parameters. Nothing
 * is cached: each property reads the query again when asked, so later changes to the collection
 * show through.
 */
using System.Collections.Specialized;
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Losing;

/// <summary>The figures of a lost play, as the revive and fail screens find them in their query.</summary>
public sealed class LostPlay(NameValueCollection query)
{
    public const string FormKey = "GameOverForm";

    public int Stars => query.GetInt("Stars");

    public int ReviveCount => query.GetInt("ReviveCount");

    public int SecondsLeft => query.GetInt("Countdown");

    /// <summary>
    /// Compares with the enum member's name, so a missing key counts as not timed out.
    /// </summary>
    public bool IsTimeOut => query[FormKey] == nameof(GameOverForm.TimeOut);

    public EventParameter LevelId => ("level_id", query.GetInt("Level"));

    public EventParameter Which => ("which", Tracker.ConvertGameOver(query[FormKey]));

    /// <summary>
    /// Builds a new array per call; TimeDuration is read as a long and becomes 0 when it cannot be
    /// read.
    /// </summary>
    public EventParameter[] Summary =>
    [
        LevelId,
        Which,
        ("match_num", query.GetInt("MatchNum")),
        ("time_in_millis", query.TryGetLong("TimeDuration", out var time) ? time : 0),
        ("combo_max", query.GetInt("MaxComboCount")),
        ("box_pair_num", query.GetInt("BoxPairNum")),
    ];

    /// <summary>
    /// Appends the two residue figures after the Summary entries, so additions to Summary appear
    /// here too.
    /// </summary>
    public EventParameter[] SummaryWithResidue =>
        [.. Summary, ("residue_num", query.GetInt("ResidueNum")), ("residue_pair_num", query.GetInt("ResiduePairNum"))];
}

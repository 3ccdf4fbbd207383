/*
 * Wraps the route query in a LostPlay and builds the page view and click events from it.
 * OnRouteEnter parses and reports in one go, while ParseQuery and TrackPageView offer the two
 * steps singly, parsing first.
 */
using System.Collections.Specialized;
using Vantrel.Framework.Sdks;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Losing;

/// <summary>Reports a lost level for a fail screen that does not do so itself.</summary>
public sealed class GameFailTracker : Component
{
    /// <summary>
    /// Begins with an empty query, so the click handlers have an object before ParseQuery runs.
    /// </summary>
    private LostPlay _play = new([]);

    public void OnRouteEnter(NameValueCollection query)
    {
        ParseQuery(query);
        SendLevelFailedPv();
    }

    public void ParseQuery(NameValueCollection query) => _play = new LostPlay(query);

    public void TrackPageView() => SendLevelFailedPv();

    private void SendLevelFailedPv() => Tracker.SendEvent("level_failed_pv", _play.SummaryWithResidue);

    public void OnHomeClick() => Tracker.SendEvent("level_failed_home_click", CreateEventParameter());

    public void OnRestartClick() => Tracker.SendEvent("level_failed_retry_click", CreateEventParameter());

    private EventParameter CreateEventParameter() => _play.LevelId;
}

/*
 * Reads NextLevel from the query on route entry, keeps it in Level and sends it as level_id with
 * the level_info_pv event.
 */
using System.Collections.Specialized;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.LevelStart;

/// <summary>Reports that the level-start screen was seen.</summary>
public sealed class SelectBoostersTracker : Component
{
    public int Level { get; private set; }

    public void OnRouteEnter(NameValueCollection query)
    {
        Level = query.GetInt("NextLevel");
        Tracker.SendEvent("level_info_pv", ("level_id", Level));
    }
}

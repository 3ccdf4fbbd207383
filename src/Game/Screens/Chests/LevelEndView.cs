using System.Collections.Specialized;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Chests;

/// <summary>
/// A screen that closes a won level: it leads home when a chest was earned, and otherwise on to the next level.
/// Nothing in the game uses it.
/// </summary>
public abstract class LevelEndView : PanelView
{
    protected const string PackChestName = "PackChest", LevelChestName = "LevelChest", StarChestName = "StarChest";

    private bool _newChest;
    private bool _nextStepIsTriggered;

    protected int LevelId => Route.Query.GetInt("Level");

    protected int Stars { get; private set; }

    protected void CheckNewChest()
    {
        var stars = ChestStep.Read(Route.Query, StarChestName);
        Stars = Math.Abs(stars.To - stars.From);
        _newChest = ChestStep.Read(Route.Query, LevelChestName).IsReached || stars.IsReached;
    }

    protected void Send(string eventName) => Tracker.SendEvent(eventName, ("level_id", LevelId));

    protected void ToNextStep(string eventName, string adScene, string levelStartPath)
    {
        if (_nextStepIsTriggered)
            return;
        _nextStepIsTriggered = true;
        DisableInteract();
        Send(eventName);
        if (_newChest)
            LevelExits.GoHome(Stars);
        else
            LevelExits.AfterInterstitial(adScene, () => Router.Replace((levelStartPath, Route.Query)));
    }
}

/// <summary>
/// How a won level has moved one chest: from a value to another, on a bar that runs from start to end. Nothing in the game uses it.
/// </summary>
public readonly record struct ChestStep(int Start, int End, int From, int To)
{
    public int Length => Math.Abs(End - Start);

    /// <summary>False when the chest's range is empty or ends at 0, since drawing its bar would then divide by zero.</summary>
    public bool HasBar => Length != 0 && End != 0;

    public bool IsReached => To >= End;

    /// <summary>Missing values count as 0.</summary>
    public static ChestStep Read(NameValueCollection query, string chestName) => new(
        Start: query.GetInt(chestName + "Start"),
        End: query.GetInt(chestName + "End"),
        From: query.GetInt(chestName + "From"),
        To: query.GetInt(chestName + "To"));

    public float Share(int points) => (float)points / Length;
}

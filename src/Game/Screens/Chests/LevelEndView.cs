using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Chests;

/// <summary>A screen that closes a won level: it leads home when a chest was earned, and otherwise on to the next level.</summary>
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

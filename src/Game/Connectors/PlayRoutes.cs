using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Logic;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Connectors;

/// <summary>The guards that the route tables of the level and of the tutorial have in common.</summary>
internal abstract class PlayRoutes(PlayConnector scene)
{
    protected const string PausePath = "/Pause";
    protected const string QuitConfirmPath = "/QuitConfirm";
    protected const string RestartConfirmPath = "/RestartConfirm";
    protected const string SelectBoostersView = "Views/SelectBoosters";

    protected IGame? Game => scene.Game;

    /// <summary>
    /// Only a running play can be paused. Nor can it be paused while the scene is being left, because pausing stops the clock, and the
    /// next scene needs it.
    /// </summary>
    protected Navigation BeforePauseEnter(RouteLocation to, RouteLocation from)
    {
        if (scene.IsLeaving || Game is not { IsStarted: true, IsVictory: false, IsFailed: false })
            return false;
        Game.Pause(stopsClock: true);
        return true;
    }

    /// <summary>Halts the play under a dialog that asks for a confirmation, or lets it go on after one.</summary>
    protected void Confirm(bool needPause)
    {
        if (needPause)
            Game?.Pause();
        else
            Game?.Resume();
        new GameUI.Confirm(needPause).Publish();
    }

    /// <summary>Has the level-start screen offer the level that is being played.</summary>
    protected void OfferSameLevel(RouteLocation to) => to.Query["NextLevel"] = $"{scene.LevelId}";

    protected static NavigationGuard Accept(Action effect) => Accept((_, _) => effect());

    protected static NavigationGuard Accept(Action<RouteLocation, RouteLocation> effect) => (to, from) =>
    {
        effect(to, from);
        return true;
    };

    protected static void ShowPackStage()
    {
        if (!Scenes.IsLoaded(LevelAssets.NewPackScene))
            Scenes.LoadAdditive(LevelAssets.NewPackScene);
    }

    protected static void RemovePackStage() => Scenes.Unload(LevelAssets.NewPackScene);
}

/*
 * Builds the route table of the tutorial and supplies the guards that differ from ordinary play.
 * Building the table changes nothing in the game; the guards do so when a route is entered or
 * left, mainly through the game's IsPaused flag.
 */
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Logic.Connectors;

namespace Vantrel.Game.Logic.Tutorial;

/// <summary>The screens of the tutorial. Nothing is at stake there, so no guard gives the play up.</summary>
internal sealed class GuideRoutes(GuideGameConnector scene) : PlayRoutes(scene)
{
    public const string Root = "/GuideGameB";

    public IEnumerable<RouteRecord> Table()
    {
        // Both confirm dialogs share this pair: entering pauses the game, leaving resumes it.
        NavigationGuard ask = Accept(() => Confirm(needPause: true)), answer = Accept(() => Confirm(needPause: false));
        return
        [
            Root,
            "/LevelClear",
            new(PausePath, beforeEnter: BeforePauseEnter, beforeLeave: Accept(BeforePauseLeave)),
            new("/NewPack", beforeEnter: Accept(ShowPackStage)),
            new(SelectBoostersPath, SelectBoostersView, beforeEnter: Accept(BeforeSelectBoostersEnter)),
            new(RestartConfirmPath, beforeEnter: ask, beforeLeave: answer),
            new(QuitConfirmPath, beforeEnter: ask, beforeLeave: answer),
            "/PowerPurchase",
        ];
    }

    private void Confirm(bool needPause)
    {
        // Without a game the pause is skipped, but the message is still published.
        Game?.IsPaused = needPause;
        new GameUI.Confirm(needPause).Publish();
    }

    private void BeforePauseLeave()
    {
        Game?.IsPaused = false;
        SetTimeScale(1);
    }

    private void BeforeSelectBoostersEnter(RouteLocation to, RouteLocation from)
    {
        Log.Info($"SelectBoosters from {from.Path}");
        RemovePackStage();
        // Only a player who comes from the pause is offered the same level again.
        if (from.Path == PausePath)
            OfferSameLevel(to);
    }
}

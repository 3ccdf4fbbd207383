using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Shop;

namespace Vantrel.Game.Connectors.Tutorial;

/// <summary>The screens of the tutorial. Nothing is at stake there, so no guard gives the play up.</summary>
internal sealed class GuideRoutes(GuideGameConnector scene) : PlayRoutes(scene)
{
    public const string Root = "/GuideGameB";

    public IEnumerable<RouteRecord> Table() =>
    [
        Root,
        "/LevelClear",
        new(PausePath, beforeEnter: BeforePauseEnter, beforeLeave: Accept(BeforePauseLeave)),
        new("/NewPack", beforeEnter: Accept(BeforeNewPackEnter)),
        new(SelectBoostersPath, SelectBoostersView, beforeEnter: Accept(BeforeSelectBoostersEnter)),
        new(RestartConfirmPath, beforeEnter: Accept(BeforeQuitConfirmEnter), beforeLeave: Accept(BeforeRestartConfirmLeave)),
        new(QuitConfirmPath, beforeEnter: Accept(BeforeQuitConfirmEnter), beforeLeave: Accept(BeforeRestartConfirmLeave)),
        "/PowerPurchase",
        .. ShopRoutes.All,
    ];

    private void BeforeQuitConfirmEnter() => Confirm(needPause: true);

    private void BeforeRestartConfirmLeave() => Confirm(needPause: false);

    private void Confirm(bool needPause)
    {
        Game?.IsPaused = needPause;
        new GameUI.Confirm(needPause).Publish();
    }

    private void BeforePauseLeave()
    {
        Game?.IsPaused = false;
        SetTimeScale(1);
    }

    private static void BeforeNewPackEnter() => ShowPackStage();

    private void BeforeSelectBoostersEnter(RouteLocation to, RouteLocation from)
    {
        Log.Info($"SelectBoosters from {from.Path}");
        RemovePackStage();
        if (from.Path == PausePath)
            OfferSameLevel(to);
    }
}

/*
 * Lists the tutorial's routes with the guards that run on entering and leaving them. The guards
 * pause or resume play around the dialogs and show or remove the pack stage around the booster
 * choice.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Screens.LevelStart;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Shop;

namespace Vantrel.Game.Connectors.Tutorial;

/// <summary>The screens of the tutorial. Nothing is at stake there, so no guard gives the play up.</summary>
internal sealed class GuideRoutes(GuideGameConnector scene) : PlayRoutes(scene)
{
    public const string Root = "/GuideGameB";

    /// <summary>
    /// Root and "/LevelClear" are bare strings that convert to records, so they carry no guard from
    /// here.
    /// </summary>
    public IEnumerable<RouteRecord> Table() =>
    [
        Root,
        "/LevelClear",
        new(PausePath, beforeEnter: BeforePauseEnter, beforeLeave: Accept(BeforePauseLeave)),
        new("/NewPack", beforeEnter: Accept(BeforeNewPackEnter)),
        new(SelectBoosters.Path, SelectBoostersView, beforeEnter: Accept(BeforeSelectBoostersEnter)),
        new(RestartConfirmPath, beforeEnter: Accept(BeforeQuitConfirmEnter), beforeLeave: Accept(BeforeRestartConfirmLeave)),
        new(QuitConfirmPath, beforeEnter: Accept(BeforeQuitConfirmEnter), beforeLeave: Accept(BeforeRestartConfirmLeave)),
        PowerPurchaseView.Path,
        .. ShopRoutes.All,
    ];

    /// <summary>
    /// Shared by the restart and quit routes, so a change here affects both;
    /// BeforeRestartConfirmLeave is its counterpart on leaving either.
    /// </summary>
    private void BeforeQuitConfirmEnter() => Confirm(needPause: true);

    private void BeforeRestartConfirmLeave() => Confirm(needPause: false);

    private void BeforePauseLeave() => Game?.Resume();

    private static void BeforeNewPackEnter() => ShowPackStage();

    /// <summary>
    /// The pack stage goes whatever the origin, but only arrival from PausePath also calls
    /// OfferSameLevel.
    /// </summary>
    private void BeforeSelectBoostersEnter(RouteLocation to, RouteLocation from)
    {
        Log.Info($"SelectBoosters from {from.Path}");
        RemovePackStage();
        if (from.Path == PausePath)
            OfferSameLevel(to);
    }
}

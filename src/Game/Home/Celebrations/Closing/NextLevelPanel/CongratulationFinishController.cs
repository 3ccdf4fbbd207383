/*
 * Starts the next-level step and also ends it, since its interactor only shows the panel and does
 * not call Complete.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

public sealed class CongratulationFinishController : SingleScopeController<ICongratulationsFinishInteractor>, ICongratulationController
{
    public void Congratulate() => Requester.Congratulate();

    public void OnNextLevelPanelShow() => Requester.Complete();
}

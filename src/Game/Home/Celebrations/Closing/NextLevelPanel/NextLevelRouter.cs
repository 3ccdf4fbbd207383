using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

/// <summary>Opens the next level's start screen at once, without naming a level.</summary>
public sealed class NextLevelRouter : INextLevelPanelPresenter
{
    public void Show() => Router.Current.Push(NextLevelPanelController.Route);
}

/*
 * Has two implementations: one announces a delayed panel, the other pushes the route at once.
 */
namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

public interface INextLevelPanelPresenter
{
    void Show();
}

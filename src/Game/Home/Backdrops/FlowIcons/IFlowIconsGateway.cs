/*
 * Draws a random pattern and stores the current one, null until set.
 */
namespace Vantrel.Game.Home.Backdrops.FlowIcons;

public interface IFlowIconsGateway
{
    Icon GetRandomIcon(Icon? icon);

    Icon? GetCurrentIcon();

    void SetCurrentIcon(Icon icon);
}

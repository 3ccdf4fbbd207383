/*
 * Keeps the chosen pattern in the gateway and hands its address to the presenter, drawing one
 * first if none is chosen.
 */
namespace Vantrel.Game.Home.Backdrops.FlowIcons;

public sealed class FlowIconsInteractor(IFlowIconsGateway gateway, IFlowIconsPresenter presenter) : IFlowIconsInteractor
{
    public void LoadIcon()
    {
        if (gateway.GetCurrentIcon() == null)
            SwitchIcon();
        // Not null here, because SwitchIcon has filled an empty choice.
        presenter.SetIcons(gateway.GetCurrentIcon()!.Uri);
    }

    public void Play() => presenter.Play();

    public void SwitchIcon() => gateway.SetCurrentIcon(gateway.GetRandomIcon(gateway.GetCurrentIcon()));
}

namespace Vantrel.Game.Home.Backdrops;

public interface IFlowIconsInteractor
{
    void LoadIcon();

    void Play();

    /// <summary>Chooses the pattern of the next load; the one on the screen stays.</summary>
    void SwitchIcon();
}

public sealed class FlowIconsInteractor(IFlowIconsGateway gateway, IFlowIconsPresenter presenter) : IFlowIconsInteractor
{
    public void LoadIcon()
    {
        if (gateway.GetCurrentIcon() == null)
            SwitchIcon();
        presenter.SetIcons(gateway.GetCurrentIcon()!.Uri);
    }

    public void Play() => presenter.Play();

    public void SwitchIcon() => gateway.SetCurrentIcon(gateway.GetRandomIcon(gateway.GetCurrentIcon()));
}

namespace Vantrel.Game.Home.Backdrops.FlowIcons;

public interface IFlowIconsInteractor
{
    void LoadIcon();

    void Play();

    /// <summary>Chooses the pattern of the next load; the one on the screen stays.</summary>
    void SwitchIcon();
}

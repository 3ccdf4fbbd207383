using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Backdrops.FlowIcons;

/// <summary>Sets up a scene's drifting pattern when it starts.</summary>
public sealed class FlowIconsController : SingleScopeController<IFlowIconsInteractor>
{
    /// <summary>When set, a new pattern is drawn for the next scene.</summary>
    public bool SwitchIconOnLoaded { get; set; }

    public bool PlayOnAwake { get; set; }

    protected override void OnStart()
    {
        Requester.LoadIcon();
        if (PlayOnAwake)
            Requester.Play();
        if (SwitchIconOnLoaded)
            Requester.SwitchIcon();
    }
}

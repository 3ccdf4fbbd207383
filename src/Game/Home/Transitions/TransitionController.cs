using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Transitions;

/// <summary>Drives the cover of the home scene.</summary>
public sealed class TransitionController : SingleScopeController<ITransitionInteractor>
{
    protected override void OnStart() => Requester.Enter();

    public void OnSceneLeave() => Requester.Exit();

    /// <summary>The next scene has failed to load, so this one goes on.</summary>
    public void OnSceneStay() => Requester.Enter();
}

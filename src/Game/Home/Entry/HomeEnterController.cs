using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry;

/// <summary>Starts the home screen's entry at every visit.</summary>
public sealed class HomeEnterController : SingleScopeController<IHomeEnterInteractor>
{
    protected override void OnStart() => Requester.Enter();
}

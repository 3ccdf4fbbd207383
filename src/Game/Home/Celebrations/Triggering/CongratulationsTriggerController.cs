using Vantrel.Game.Home.Celebrations.Closing;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Triggering;

/// <summary>Locks the home screen when a level waits to be celebrated, and starts the show once the screen has come in.</summary>
public sealed class CongratulationsTriggerController : SingleScopeController<ICongratulationsInteractor>
{
    /// <summary>Raised at the start; true when there is nothing to celebrate.</summary>
    public GameEvent<bool> CongratulationsEvent { get; } = new();

    protected override void OnStart()
    {
        var isTriggered = Requester.IsTriggered();
        if (!isTriggered)
        {
            GetRequester<IPlayButtonCongratulationInteractor>().Disable();
            GetRequester<ICongratulationInteractiveInteractor>().Disable();
        }

        CongratulationsEvent.Invoke(isTriggered);
    }

    public void OnCompleteSignalReceive() => Requester.Trigger();
}

using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>The controller of a step that ends on a signal of its timeline.</summary>
public abstract class CongratulationController<T> : SingleScopeController<T>, ICongratulationController
    where T : class, ICongratulationInteractor
{
    public void Congratulate() => Requester.Congratulate();

    public void OnCompleteSignalReceive() => Requester.Complete();
}

/// <summary>The controller of a step that opens a routed screen, and ends on the event that this screen raises.</summary>
public abstract class CompleteEventController<T> : SingleScopeController<T>, ICongratulationController
    where T : class, ICongratulationInteractor
{
    public required ScriptableEvent CompleteEvent { get; init; }

    protected override void OnEnable() => CompleteEvent.RaiseEvent += OnCompleteEvent;

    public void Congratulate() => Requester.Congratulate();

    // The event also comes when the player has opened the screen by hand, so it counts only while the step is running.
    private void OnCompleteEvent(object? sender, EventArgs arguments)
    {
        if (Requester.IsRunning)
            Requester.Complete();
    }

    protected override void OnDisable() => CompleteEvent.RaiseEvent -= OnCompleteEvent;
}

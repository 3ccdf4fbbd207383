using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Triggering;

/// <summary>Turns the trigger into one of two events of the scene.</summary>
public sealed class CongratulationsReceiver : ScopedComponent
{
    public GameEvent WinEvent { get; } = new();

    public GameEvent FailEvent { get; } = new();

    protected override void OnStart() => Receive().Detach();

    private async Task Receive() => (await Resolve<CongratulationsChannel>().Receive() ? WinEvent : FailEvent).Invoke();
}

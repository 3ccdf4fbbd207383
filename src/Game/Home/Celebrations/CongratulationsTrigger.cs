using Vantrel.Game.Home.Entry;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// Celebrations start here, once for each game record. The controller locks the home screen when a level waits to be celebrated.
/// Once the screen has come in, the interactor sends "won" or "lost" through the channel, and the receiver turns that into one of
/// two events of the scene.
/// </summary>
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

public interface ICongratulationsInteractor
{
    void Trigger();

    bool IsTriggered();
}

public sealed class CongratulationsInteractor(
    ICongratulationsTrigger trigger, IGameRecordGateway recordGateway, ICongratulationsGateway congratulationsGateway)
    : ICongratulationsInteractor
{
    public void Trigger()
    {
        if (IsTriggered())
            return;

        var record = recordGateway.GetLastGameRecord();
        congratulationsGateway.SetLastTriggerId(record.Id);
        trigger.Set(record.IsWin);
    }

    public bool IsTriggered() => recordGateway.GetLastGameRecord().Id == congratulationsGateway.GetLastTriggerId();
}

public interface ICongratulationsTrigger
{
    void Set(bool value);
}

public sealed class CongratulationsTrigger(CongratulationsChannel channel) : ICongratulationsTrigger
{
    public void Set(bool value) => channel.Send(value);
}

/// <summary>Hands one value to one receiver, whichever of them comes first.</summary>
public sealed class CongratulationsChannel : IDisposable
{
    private Completion<bool>? _pending;
    private bool? _value;

    public void Send(bool value)
    {
        if (_pending is not { } receive)
        {
            _value = value;
            return;
        }

        _pending = null;
        receive.TrySet(value);
    }

    public Task<bool> Receive()
    {
        if (_value is not { } value)
            return _pending is null ? (_pending = new()).Wait() : throw new InvalidOperationException();

        _value = null;
        return Task.FromResult(value);
    }

    public void Dispose() => _pending?.TryCancel();
}

public sealed class CongratulationsReceiver : ScopedComponent
{
    public GameEvent WinEvent { get; } = new();

    public GameEvent FailEvent { get; } = new();

    protected override void OnStart() => Receive().Detach();

    private async Task Receive() => (await Resolve<CongratulationsChannel>().Receive() ? WinEvent : FailEvent).Invoke();
}

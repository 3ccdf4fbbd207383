/*
 * Passes a bool through two slots: _value keeps an early send, _pending an early receiver.
 */
namespace Vantrel.Game.Home.Celebrations.Triggering;

/// <summary>Hands one value to one receiver, whichever of them comes first.</summary>
public sealed class CongratulationsChannel : IDisposable
{
    private Completion<bool>? _pending;
    private bool? _value;

    public void Send(bool value)
    {
        if (_pending is not { } receive)
        {
            // A second Send before any Receive replaces the first value.
            _value = value;
            return;
        }

        _pending = null;
        receive.TrySet(value);
    }

    public Task<bool> Receive()
    {
        // A kept value is handed out once; without one, a second Receive while another waits
        // throws.
        if (_value is not { } value)
            return _pending == null ? (_pending = new()).Wait() : throw new InvalidOperationException();

        _value = null;
        return Task.FromResult(value);
    }

    public void Dispose() => _pending?.TryCancel();
}

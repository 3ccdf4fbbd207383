namespace Vantrel.Engine.Interface.Controls;

/// <summary>A switch that a click flips.</summary>
public sealed class Toggle : Control
{
    private bool _isOn;

    public GameEvent<bool> Changed { get; } = new();

    /// <summary>Raised at every change, silent ones included, so that the graphics can follow the state.</summary>
    public GameEvent<bool> Shown { get; } = new();

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            SetSilently(value);
            Changed.Invoke(value);
        }
    }

    public void SetSilently(bool isOn)
    {
        _isOn = isOn;
        Shown.Invoke(isOn);
    }

    protected override void OnClick(PointerEvent pointer) => IsOn = !IsOn;
}

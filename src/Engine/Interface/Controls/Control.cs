namespace Vantrel.Engine.Interface.Controls;

/// <summary>An element that the player works with the pointer.</summary>
public abstract class Control : Selectable, IPressHandler
{
    /// <summary>When off, the control looks locked and answers no tap, but it still catches them.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether it would answer a tap right now; a locked group above it counts too.</summary>
    public bool IsUsable => Interactable && IsActiveAndEnabled && Group.AllowsInput(Node);

    public bool IsPressed { get; private set; }

    /// <summary>Raised when the pointer goes down on the usable control, and when that press ends.</summary>
    public GameEvent<bool> PressedChanged { get; } = new();

    void IPressHandler.OnPress(PointerEvent pointer)
    {
        if (!IsUsable)
            return;
        SetPressed(true);
        OnPress(pointer);
    }

    void IPressHandler.OnRelease(PointerEvent pointer) => SetPressed(false);

    void IPressHandler.OnClick(PointerEvent pointer)
    {
        if (IsUsable)
            OnClick(pointer);
    }

    protected virtual void OnPress(PointerEvent pointer)
    {
    }

    protected virtual void OnClick(PointerEvent pointer)
    {
    }

    protected override void OnDisable()
    {
        SetPressed(false);
        base.OnDisable();
    }

    private void SetPressed(bool pressed)
    {
        if (IsPressed == pressed)
            return;
        IsPressed = pressed;
        PressedChanged.Invoke(pressed);
    }
}

/*
 * Swaps an image's look by setting OverrideSprite over its own Sprite, which shows again when the
 * override is null. In both classes a setter stores the value, redraws through ShowState and only
 * then tells the listeners, so they find the image up to date. Setting the value it already has
 * does nothing.
 */
namespace Vantrel.Game.Core.Widgets;

/// <summary>An image with a sprite for each of three states, which others can follow.</summary>
public sealed class StateImage : Image
{
    private readonly GameEvent<State> _synchronizedEvents = new();
    private State _state;

    public enum State { Basic, Advance, Special }

    public State CurrentState { get => _state; set => OnStateChanged(value); }

    /// <summary>
    /// The basic sprite is the image's own Sprite, so changing it needs no ShowState.
    /// </summary>
    public Sprite? BasicSprite { get => Sprite; set => Sprite = value; }

    public Sprite? AdvancedSprite
    {
        get;
        set
        {
            // Redraws at once, since the state that uses this sprite may already be showing.
            field = value;
            ShowState();
        }
    }

    public Sprite? SpecialSprite
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    }

    public void OnStateChanged(State newState)
    {
        // Stops repeats, and also ends the loop if two images that follow each other pass the same
        // state back.
        if (newState == _state)
            return;
        _state = newState;
        ShowState();
        _synchronizedEvents.Invoke(newState);
    }

    /// <summary>The listener hears the present state at once, then every change.</summary>
    public void AddSynchronizedEvents(Action<State> listener)
    {
        _synchronizedEvents.AddListener(listener);
        // Only this listener is called, so the others hear no false change.
        listener(_state);
    }

    /// <summary>
    /// Basic gives null, which uncovers BasicSprite.
    /// </summary>
    private void ShowState() => OverrideSprite = _state switch
    {
        State.Advance => AdvancedSprite,
        State.Special => SpecialSprite,
        _ => null,
    };
}

/// <summary>An image that shows a second sprite while it is checked.</summary>
public sealed class SwitchImage : Image
{
    public event Action<bool>? OnCheckedChangeEvent;

    public bool Checked
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ShowState();
            OnCheckedChangeEvent?.Invoke(value);
        }
    }

    public Sprite? CheckedSprite
    {
        get;
        set
        {
            field = value;
            ShowState();
        }
    }

    private void ShowState() => OverrideSprite = Checked ? CheckedSprite : null;
}

/*
 * Toggles an image between its own sprite and CheckedSprite by setting or clearing OverrideSprite;
 * a real change of Checked redraws first and then raises the event.
 */
namespace Vantrel.Game.Core.Widgets;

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
            // Makes a sprite that is assigned while the image is checked appear at once.
            ShowState();
        }
    }

    private void ShowState() => OverrideSprite = Checked ? CheckedSprite : null;
}

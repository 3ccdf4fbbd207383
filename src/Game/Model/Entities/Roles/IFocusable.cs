namespace Vantrel.Game.Model.Entities.Roles;

/// <summary>An item that stands out while the pointer is held on it.</summary>
public interface IFocusable
{
    void OnFocus(bool hasFocus);

    /// <summary>Sets the scale that the item takes when it next loses the focus or returns to the box.</summary>
    void SetDefaultScale(float scale);
}

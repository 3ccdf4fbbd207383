/*
 * Lets callers pass on a click without knowing the receiver's concrete type.
 */
namespace Vantrel.Game.Model.Entities.Roles;

public interface IClickable
{
    void OnClick();
}

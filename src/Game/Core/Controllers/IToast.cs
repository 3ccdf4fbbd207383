/*
 * Lets calls chain through the returned toast until Show ends them.
 */
namespace Vantrel.Game.Core.Controllers;

public interface IToast
{
    IToast SetLayout(Vector2 layout);

    IToast SetDuration(float duration);

    void Show();
}

/*
 * Reports hovering as a pair of calls that carry no pointer position.
 */
namespace Vantrel.Engine.Interface.Handling;

public interface IHoverHandler
{
    void OnEnter();

    void OnExit();
}

/*
 * Passes wheel movement as a float, so fractions of a notch fit.
 */
namespace Vantrel.Engine.Interface.Handling;

public interface IWheelHandler
{
    void OnWheel(float notches);
}

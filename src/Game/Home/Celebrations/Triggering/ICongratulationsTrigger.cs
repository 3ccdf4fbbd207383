/*
 * Contract for passing on a level's result, true for a win.
 */
namespace Vantrel.Game.Home.Celebrations.Triggering;

public interface ICongratulationsTrigger
{
    void Set(bool value);
}

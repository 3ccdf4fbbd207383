/*
 * A callback without data, so an implementer must find the bar's state itself.
 */
namespace Vantrel.Game.Model.Rules;

public interface ICollectionSlotTrigger
{
    void OnCapacityOut();
}

/*
 * Lets a caller resize a slot bar; CollectionSlot restores its starting capacity on Reset.
 */
namespace Vantrel.Game.Model.Rules;

public interface ICapacityChangeable
{
    int Capacity { get; set; }
}

/*
 * Looks up the chest of a collectible type, wherever chests are kept.
 */
namespace Vantrel.Game.Home.ChestEntrances;

public interface ICollectChestGateway
{
    Chest GetChest(CollectibleType collectibleType);
}

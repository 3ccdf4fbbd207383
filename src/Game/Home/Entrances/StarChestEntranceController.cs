/*
 * Supplies the star chest's reward route and click event to ChestEntranceController.
 */
namespace Vantrel.Game.Home.Entrances;

public sealed class StarChestEntranceController() : ChestEntranceController("/RewardPanel/StarChest", "star_chest_click");

/*
 * Supplies the level chest's reward route and click event to ChestEntranceController.
 */
namespace Vantrel.Game.Home.Entrances;

public sealed class LevelChestEntranceController() : ChestEntranceController("/RewardPanel/LevelChest", "level_chest_click");

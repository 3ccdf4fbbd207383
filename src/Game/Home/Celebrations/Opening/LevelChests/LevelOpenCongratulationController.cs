/*
 * Ties the shared chest controller to the level chest, so only messages with StarOpen false hide
 * its icon.
 */
namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

public sealed class LevelOpenCongratulationController() : ChestOpenController<ILevelOpenCongratulationInteractor>(isStarChest: false);

/*
 * Ties the shared chest controller to the star chest, so only messages with StarOpen true hide its
 * icon.
 */
namespace Vantrel.Game.Home.Celebrations.Opening.StarChests;

public sealed class StarOpenCongratulationController() : ChestOpenController<IStarsOpenCongratulationInteractor>(isStarChest: true);

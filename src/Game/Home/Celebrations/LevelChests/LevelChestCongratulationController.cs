/*
 * Ties the shared step controller to the level chest's interactor.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public sealed class LevelChestCongratulationController : CongratulationController<ILevelChestCongratulationInteractor>;

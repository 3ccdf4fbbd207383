/*
 * Gives the level chest's step its own type for its controller to request.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

public interface ILevelOpenCongratulationInteractor : ICongratulationInteractor;

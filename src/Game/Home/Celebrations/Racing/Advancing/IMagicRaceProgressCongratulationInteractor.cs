/*
 * Distinct step contract that the race progress controller names as its type argument.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public interface IMagicRaceProgressCongratulationInteractor : ICongratulationInteractor;

/*
 * Distinct step contract that the race finish controller names as its type argument.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Finishing;

public interface IMagicRaceFinishCongratulationInteractor : ICongratulationInteractor;

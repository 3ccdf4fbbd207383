/*
 * Distinct step contract for the race offer, adding no members.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Opening;

public interface IMagicRaceOpenCongratulationInteractor : ICongratulationInteractor;

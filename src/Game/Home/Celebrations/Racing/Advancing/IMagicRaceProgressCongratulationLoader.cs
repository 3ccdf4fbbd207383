/*
 * Distinct loader contract that the race progress presenter takes, adding no members.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public interface IMagicRaceProgressCongratulationLoader : ICongratulationLoader;

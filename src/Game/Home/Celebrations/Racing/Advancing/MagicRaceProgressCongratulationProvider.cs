/*
 * Closes the shared provider base over the race progress provision, adding no members.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public sealed class MagicRaceProgressCongratulationProvider : CongratulationProvider<MagicRaceProgressCongratulationProvision>;

/*
 * Ties the generic bar provider to the level chest's provision type.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

public sealed class LevelOpenCongratulationProvider : BarProvider<LevelOpenCongratulationProvision>;

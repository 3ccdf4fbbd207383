/*
 * Gives the level chest step a provision type of its own.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public sealed class LevelChestCongratulationProvision : CongratulationProvisionBase;

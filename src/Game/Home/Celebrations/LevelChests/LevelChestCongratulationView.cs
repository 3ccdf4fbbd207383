/*
 * Binds the shared fill view to the level chest's presentation.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public sealed class LevelChestCongratulationView : FillView<LevelChestCongratulationPresentation>;

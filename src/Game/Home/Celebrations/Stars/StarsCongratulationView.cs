/*
 * Binds the shared fill view to the stars' presentation.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.Stars;

public sealed class StarsCongratulationView : FillView<StarsCongratulationPresentation>;

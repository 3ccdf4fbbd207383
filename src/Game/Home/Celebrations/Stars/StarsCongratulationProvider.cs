/*
 * Binds the shared provider to the stars step's provision.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Stars;

public sealed class StarsCongratulationProvider : CongratulationProvider<StarsCongratulationProvision>;

/*
 * Binds the shared complete-event controller base to the race finish interactor, adding nothing.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Finishing;

public sealed class MagicRaceFinishCongratulationController : CompleteEventController<IMagicRaceFinishCongratulationInteractor>;

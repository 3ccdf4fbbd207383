/*
 * Binds the shared controller base to the race progress interactor, adding no behaviour.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public sealed class MagicRaceProgressCongratulationController : CongratulationController<IMagicRaceProgressCongratulationInteractor>;

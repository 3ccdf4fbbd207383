/*
 * Ties the coin drop's interactor to the shared step controller, without additions.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Pig;

public sealed class PigCongratulationController : CongratulationController<IPigBankCongratulationInteractor>;

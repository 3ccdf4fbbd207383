/*
 * Binds the shared controller base to the wizard hat step and adds nothing.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

public sealed class MagicHatCongratulationController : CompleteEventController<IMagicHatCongratulationInteractor>;

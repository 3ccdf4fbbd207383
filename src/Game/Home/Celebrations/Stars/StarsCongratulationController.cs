/*
 * Runs the stars step through its base class, which completes it on the timeline's signal or after
 * five seconds.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Stars;

public sealed class StarsCongratulationController : CongratulationController<IStarsCongratulationInteractor>;

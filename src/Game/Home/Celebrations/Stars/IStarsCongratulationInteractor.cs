/*
 * Names the stars step's interactor, so that its controller can request it.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Stars;

public interface IStarsCongratulationInteractor : ICongratulationInteractor;

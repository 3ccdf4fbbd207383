/*
 * Lets the finish controller request the next-level step by its own type.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

public interface ICongratulationsFinishInteractor : ICongratulationInteractor;

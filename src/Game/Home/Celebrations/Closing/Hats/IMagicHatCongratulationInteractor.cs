/*
 * Gives the wizard hat step a type of its own to be requested by.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

public interface IMagicHatCongratulationInteractor : ICongratulationInteractor;

/*
 * Gives the dialog step's interactor its own type, without new members.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

public interface IPigBankOpenCongratulationInteractor : ICongratulationInteractor;

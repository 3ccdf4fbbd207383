/*
 * Gives the dialog step's loader its own type, without new members.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

public interface IPigBankOpenCongratulationLoader : ICongratulationLoader;

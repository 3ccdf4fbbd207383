/*
 * Gives the coin drop's loader its own type, without new members.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig;

public interface IPigBankCongratulationLoader : ICongratulationLoader;

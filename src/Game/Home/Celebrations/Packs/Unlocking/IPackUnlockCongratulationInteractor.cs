/*
 * Gives the pack bar's step its own interactor type, without new members.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public interface IPackUnlockCongratulationInteractor : ICongratulationInteractor;

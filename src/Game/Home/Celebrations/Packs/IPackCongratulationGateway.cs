/*
 * Gives the celebration steps the pack's state after the last game.
 */
namespace Vantrel.Game.Home.Celebrations.Packs;

public interface IPackCongratulationGateway
{
    CongratulationPack GetCurrentPack();
}

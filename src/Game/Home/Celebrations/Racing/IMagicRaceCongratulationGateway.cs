namespace Vantrel.Game.Home.Celebrations.Racing;

public interface IMagicRaceCongratulationGateway
{
    bool GetActivation();

    /// <summary>The visit that introduces the wizard hat shows nothing of the race.</summary>
    bool NeedMakeWayForMagicHat();

    CongratulationMagicRace GetCurrentMagicRace();
}

/*
 * Answers from the game's records how many stars the last level brought and which chest takes
 * them. Nothing is kept here, so each call asks the underlying gateway again.
 */
using Vantrel.Game.Home.Records;
using Chest = Vantrel.Game.Home.Records.Entities.Chest;

namespace Vantrel.Game.Home.Celebrations.Stars;

public sealed record CongratulationStars(int StarsAmount)
{
    /// <summary>
    /// Zero stars leave nothing to fly, so the step is not needed.
    /// </summary>
    public bool NeedCongratulations() => StarsAmount > 0;
}

/// <summary>The last level's stars, and the star chest that already holds them.</summary>
public sealed class StarsCongratulationGateway(IGameVictoryGateway victoryGateway, IGameRecordGateway recordGateway)
    : IStarsCongratulationGateway
{
    public CongratulationStars GetLastGameStars() => new(recordGateway.GetLastGameRecord().StarsAmount);

    public Chest GetStartChest() => victoryGateway.GetStarsChest();
}

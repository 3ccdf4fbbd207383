namespace Vantrel.Game.Home.Celebrations.NewChests;

public interface INewChestCongratulationInteractor
{
    void Congratulate();

    /// <summary>One of the chests has been set down.</summary>
    void StepComplete();
}

namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>The scene's side of one step.</summary>
public interface ICongratulationController
{
    void Congratulate();
}

namespace Vantrel.Game.Home.Celebrations.Steps;

public interface ICongratulationInteractor
{
    /// <summary>True from the step's start until it has completed.</summary>
    bool IsRunning { get; }

    /// <summary>Plans the step, if this visit needs it.</summary>
    void Congratulate();

    /// <summary>Ends a step that has started. Call it only once.</summary>
    void Complete();
}

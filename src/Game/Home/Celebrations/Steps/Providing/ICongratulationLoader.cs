namespace Vantrel.Game.Home.Celebrations.Steps.Providing;

public interface ICongratulationLoader
{
    bool IsLoaded { get; }

    void Load();

    /// <summary>The template stays a little longer, so that its effects can die away.</summary>
    void UnloadAfterStop();
}

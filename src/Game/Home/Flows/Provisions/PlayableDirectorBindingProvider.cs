namespace Vantrel.Game.Home.Flows.Provisions;

/// <summary>Tells a timeline's player which nodes of the scene its tracks drive.</summary>
public abstract class PlayableDirectorBindingProvider : Component
{
    public abstract void Provide(TimelinePlayer director);
}

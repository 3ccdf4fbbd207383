namespace Vantrel.Game.Home.Flows.Anchoring;

/// <summary>A place in the scene, as the inner layers know it: by its path alone.</summary>
public interface IAnchor
{
    string Path { get; }
}

namespace Vantrel.Engine.SceneGraph;

/// <summary>Something that may be destroyed while others still hold it.</summary>
public interface IDestructible
{
    bool IsDestroyed { get; }
}

using System.Diagnostics.CodeAnalysis;

namespace Vantrel.Engine.SceneGraph;

/// <summary>Asks whether a node or component can still be used.</summary>
public static class Destructible
{
    /// <summary>Ask this of a reference that was kept over a wait: a null test misses what was destroyed meanwhile.</summary>
    public static bool Alive([NotNullWhen(true)] this IDestructible? thing) => thing is { IsDestroyed: false };
}

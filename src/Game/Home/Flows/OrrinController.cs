using Vantrel.Game.Core.Injection.Scopes;

namespace Vantrel.Game.Home.Flows;

/// <summary>A controller that opens scopes of its own.</summary>
public abstract class OrrinController : Component
{
    protected static IDependencyScope CreateScope() => DependencyManager.Instance.CreateScope();
}

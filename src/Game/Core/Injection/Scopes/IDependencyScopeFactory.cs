/*
 * Opens a scope that the caller then owns and must dispose.
 */
namespace Vantrel.Game.Core.Injection.Scopes;

public interface IDependencyScopeFactory
{
    IDependencyScope CreateScope();
}

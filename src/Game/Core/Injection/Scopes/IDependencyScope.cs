namespace Vantrel.Game.Core.Injection.Scopes;

/// <summary>A set of scoped objects that are disposed together.</summary>
public interface IDependencyScope : IDisposable
{
    IDependencyProvider DependencyProvider { get; }
}

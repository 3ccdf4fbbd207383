using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Injection.Scopes;

namespace Vantrel.Game.Home.Flows;

/// <summary>A controller that takes a fresh interactor, in a fresh scope, for each request.</summary>
public abstract class TransientController<T> : OrrinController
{
    protected static T GetRequester(IDependencyScope scope) => scope.DependencyProvider.GetRequiredDependency<T>();
}

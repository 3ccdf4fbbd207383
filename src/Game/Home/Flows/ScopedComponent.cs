using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Home.Flows;

/// <summary>A component that takes its objects from a dependency scope.</summary>
public abstract class ScopedComponent : Component
{
    /// <summary>By default the nearest one on or above the node.</summary>
    public DependencyScope DependencyScope
    {
        get => field ??= Node.GetAbove<DependencyScope>()
            ?? throw new InvalidOperationException($"{GetType().Name} on \"{Node.Path}\" needs a DependencyScope on or above its node.");
        set;
    }

    protected T Resolve<T>() => DependencyScope.GetDependencyProvider().GetRequiredDependency<T>();
}

/// <summary>Passes the scene's events on to interactors of its scope.</summary>
public abstract class ScopeController : ScopedComponent
{
    protected T GetRequester<T>() => Resolve<T>();
}

/// <summary>A controller with one interactor.</summary>
public abstract class SingleScopeController<T> : ScopeController where T : class
{
    /// <summary>Resolved at first use and kept.</summary>
    protected T Requester => field ??= GetRequester();

    protected T GetRequester() => GetRequester<T>();
}

/// <summary>Lets nodes of the scene call a presenter of their scope.</summary>
public abstract class PresenterProxy<T> : ScopedComponent where T : class
{
    /// <summary>Resolved at first use and kept.</summary>
    protected T Presenter => field ??= GetPresenter();

    protected T GetPresenter() => Resolve<T>();
}

/// <summary>A controller that opens scopes of its own. Nothing in the game uses it.</summary>
public abstract class OrrinController : Component
{
    protected static IDependencyScope CreateScope() => DependencyManager.Instance.CreateScope();
}

/// <summary>A controller that takes a fresh interactor, in a fresh scope, for each request. Nothing in the game uses it.</summary>
public abstract class TransientController<T> : OrrinController
{
    protected static T GetRequester(IDependencyScope scope) => scope.DependencyProvider.GetRequiredDependency<T>();
}

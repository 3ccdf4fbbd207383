namespace Vantrel.Game.Home.Flows;

/// <summary>Passes the scene's events on to interactors of its scope.</summary>
public abstract class ScopeController : ScopedComponent
{
    protected T GetRequester<T>() => Resolve<T>();
}

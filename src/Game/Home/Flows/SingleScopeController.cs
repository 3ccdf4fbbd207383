namespace Vantrel.Game.Home.Flows;

/// <summary>A controller with one interactor.</summary>
public abstract class SingleScopeController<T> : ScopeController where T : class
{
    /// <summary>Resolved at first use and kept.</summary>
    protected T Requester => field ??= GetRequester();

    protected T GetRequester() => GetRequester<T>();
}

namespace Vantrel.Foundation.Dispatch.Routines;

/// <summary>The component that owns the routines of <see cref="IContext.OrrinContext"/>.</summary>
public sealed class OrrinHandlerContext : SingletonComponent<OrrinHandlerContext>
{
    /// <summary>Raised once, when the component starts.</summary>
    public event Action? OnStartEvent;

    protected override void OnStart()
    {
        OnStartEvent?.Invoke();
        OnStartEvent = null;
    }
}

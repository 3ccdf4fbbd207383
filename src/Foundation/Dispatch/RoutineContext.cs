using System.Collections;

namespace Vantrel.Foundation.Dispatch;

/// <summary>Runs routines for code that has no component of its own. Nothing in the game uses it.</summary>
public interface IContext
{
    Routine StartCoroutine(IEnumerator routine);

    public static class OrrinContext
    {
        public static IContext Instance { get; } = new OrrinContextImpl();
    }
}

internal sealed class OrrinContextImpl : IContext
{
    public Routine StartCoroutine(IEnumerator routine) => Routine.Start(routine, OrrinHandlerContext.Instance);
}

/// <summary>The component that owns the routines of <see cref="IContext.OrrinContext"/>. Nothing in the game uses it.</summary>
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

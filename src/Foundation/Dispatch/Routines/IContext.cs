using System.Collections;

namespace Vantrel.Foundation.Dispatch.Routines;

/// <summary>Runs routines for code that has no component of its own.</summary>
public interface IContext
{
    Routine StartCoroutine(IEnumerator routine);

    public static class OrrinContext
    {
        public static IContext Instance { get; } = new OrrinContextImpl();
    }
}

/*
 * Starts each routine on the shared OrrinHandlerContext, which Instance finds or creates when
 * needed.
 */
using System.Collections;

namespace Vantrel.Foundation.Dispatch.Routines;

internal sealed class OrrinContextImpl : IContext
{
    public Routine StartCoroutine(IEnumerator routine) => Routine.Start(routine, OrrinHandlerContext.Instance);
}

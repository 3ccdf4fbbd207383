/*
 * Lets HostState end values of any type in two passes: Dispose on each, then Forget.
 */
namespace Vantrel.Engine.Lifetime;

internal interface IHostState
{
    void Dispose();

    void Forget();
}

/*
 * Checks the backend's dependencies once and shares the outcome: the first Init starts the check,
 * and later calls wait on the same Completion.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Utilities;

/// <summary>The one start of the backend, which several services wait for.</summary>
public static class FirebaseUtil
{
    private static readonly HostLocal<Completion<InitResult>> _start = new(Start);

    public static IBackendSdk Sdk => Devices.Get<IBackendSdk>(static () => new LocalBackendSdk());

    public static Task<InitResult> Init() => _start.Value.Wait();

    private static Completion<InitResult> Start()
    {
        var start = new Completion<InitResult>();
        // Not awaited, so callers get the Completion while the check still runs.
        Check(start).Detach();
        return start;
    }

    private static async Task Check(Completion<InitResult> start)
    {
        try
        {
            start.TrySet(await Sdk.CheckDependencies() ? InitResult.Success : InitResult.Failure);
        }
        catch (Exception error)
        {
            Log.Info(error.ToString());
            // Without this, a throwing check would leave the waiters hanging.
            start.TrySet(InitResult.Failure);
        }
    }
}

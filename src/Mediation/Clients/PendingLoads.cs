/*
 * Holds load callbacks by unit id until the unit's next result, then hands that one result to all
 * that wait. A result is not kept, so a callback has to be added before it arrives.
 */
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients;

/// <summary>The requests that wait for the units of a shared client.</summary>
public sealed class PendingLoads(string emptyUnitMessage)
{
    private readonly UnitCallbacks<ILoadCallback> _callbacks = new();

    public void Add(string unitId, ILoadCallback callback)
    {
        // A null or empty id is answered at once, inside Add, and nothing is stored. The caller
        // must be ready for OnLoadFailed before Add returns.
        if (string.IsNullOrEmpty(unitId))
            callback.OnLoadFailed(SimpleErrorClient.Local(emptyUnitMessage));
        else
            _callbacks.Add(unitId, callback);
    }

    public void Remove(string unitId, ILoadCallback callback) => _callbacks.Remove(unitId, callback);

    /// <summary>
    /// The callbacks are taken before the first is called, so one that asks again from
    /// OnLoadSuccess waits for the following result.
    /// </summary>
    public void Succeed(string unitId, IPluginAd pluginAd) => _callbacks.Take(unitId).ForEach(callback => callback.OnLoadSuccess(pluginAd));

    public void Fail(string unitId, IAdErrorClient error) => _callbacks.Take(unitId).ForEach(callback => callback.OnLoadFailed(error));
}

using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients;

/// <summary>Lists of callbacks by unit id. They are handed out as copies, so a callback may change its own list.</summary>
public sealed class UnitCallbacks<T>
{
    private readonly Dictionary<string, List<T>> _byUnit = [];

    public void Add(string unitId, T callback) => (_byUnit[unitId] = _byUnit.GetValueOrDefault(unitId) ?? []).Add(callback);

    public void Remove(string unitId, T callback) => _byUnit.GetValueOrDefault(unitId)?.Remove(callback);

    /// <summary>Whether the unit has a list, even one that has become empty.</summary>
    public bool Knows(string unitId) => _byUnit.ContainsKey(unitId);

    public List<T> Of(string unitId) => [.. _byUnit.GetValueOrDefault(unitId) ?? []];

    public List<T> Take(string unitId) => _byUnit.Remove(unitId, out var callbacks) ? callbacks : [];
}

/// <summary>The requests that wait for the units of a shared client.</summary>
public sealed class PendingLoads(string emptyUnitMessage)
{
    private readonly UnitCallbacks<ILoadCallback> _callbacks = new();

    public void Add(string unitId, ILoadCallback callback)
    {
        if (string.IsNullOrEmpty(unitId))
            callback.OnLoadFailed(SimpleErrorClient.Local(emptyUnitMessage));
        else
            _callbacks.Add(unitId, callback);
    }

    public void Remove(string unitId, ILoadCallback callback) => _callbacks.Remove(unitId, callback);

    public void Succeed(string unitId, IPluginAd pluginAd) => _callbacks.Take(unitId).ForEach(callback => callback.OnLoadSuccess(pluginAd));

    public void Fail(string unitId, IAdErrorClient error) => _callbacks.Take(unitId).ForEach(callback => callback.OnLoadFailed(error));
}

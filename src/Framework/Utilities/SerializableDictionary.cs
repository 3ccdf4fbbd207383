namespace Vantrel.Framework.Utilities;

/// <summary>A map that is stored as a list of keys and a list of values.</summary>
public sealed class SerializableDictionary<TKey, TValue> : IStoredRecord where TKey : notnull
{
    [Stored("keys")] private List<TKey> _keys = [];
    [Stored("values")] private List<TValue> _values = [];

    public OrderedDictionary<TKey, TValue> Dictionary { get; } = [];

    void IStoredRecord.BeforeWrite()
    {
        _keys = [.. Dictionary.Keys];
        _values = [.. Dictionary.Values];
    }

    void IStoredRecord.AfterRead()
    {
        Dictionary.Clear();
        foreach (var (index, key) in _keys.Index())
            Dictionary[key] = _values.ElementAtOrDefault(index)!;
    }
}

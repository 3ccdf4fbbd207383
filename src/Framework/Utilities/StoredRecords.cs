using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Utilities;

/// <summary>A record of the framework in its JSON file, traced in the kernel's log.</summary>
public sealed class RecordFile<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create)
{
    protected override T? Parse(string text)
    {
        D.Log("Load: " + text, LogLevel.Debug);
        return base.Parse(text);
    }

    protected override T CreateFresh()
    {
        D.Log("Load : New", LogLevel.Debug);
        return base.CreateFresh();
    }

    protected override string Format(T record)
    {
        var text = base.Format(record);
        D.Log("Save: " + text, LogLevel.Debug);
        return text;
    }
}

/// <summary>A stored record whose time windows count from the moment at which it was first made.</summary>
public abstract class DatedRecord : IStoredRecord
{
    public DateTime StartDateTime { get; private set; } = Clock.UtcNow;
    public double CurrentSpentHours => (Clock.UtcNow - StartDateTime).TotalHours;

    [Stored] private string StartDateTimeString { get; set; } = "";

    void IStoredRecord.BeforeWrite() => StartDateTimeString = StoredTime.Write(StartDateTime);

    void IStoredRecord.AfterRead() => StartDateTime = StoredTime.Read(StartDateTimeString, StartDateTime);
}

/// <summary>A list as a record, since a stored file always holds an object.</summary>
internal abstract class StoredList<T>
{
    [Stored] public List<T> DataList { get; set; } = [];
}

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

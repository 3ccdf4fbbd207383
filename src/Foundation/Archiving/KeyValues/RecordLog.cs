using System.Runtime.InteropServices;

namespace Vantrel.Foundation.Archiving.KeyValues;

/// <summary>
/// The image of a preference file: records one after another, without a header. A value that keeps its size is changed
/// in place; any other is appended and its old record marked as deleted, until a compaction drops those.
/// </summary>
internal sealed class RecordLog
{
    public const int MaxLength = 0x100000;
    private const int GarbageLimit = 20;

    private readonly OrderedDictionary<string, Entry> _entries = [];
    private readonly List<byte> _image = [];

    /// <summary>Starts at the number of deleted records in the file and grows with every append.</summary>
    public int GarbageCount { get; set; }
    public bool IsDueForCompaction => GarbageCount > GarbageLimit;

    /// <summary>A damaged record ended the parsing; those before it are here.</summary>
    public bool OccurError { get; private set; }

    public object? this[string key] => _entries.TryGetValue(key, out var entry) ? entry.Value : null;

    public static RecordLog Parse(byte[] image)
    {
        if (image.Length > MaxLength)
            throw new ArgumentException($"bytes is too large!=>{image.Length}");
        var log = new RecordLog();
        try
        {
            while (log._image.Count < image.Length)
                log.ReadRecord(image.AsSpan(log._image.Count));
        }
        catch (Exception error) when (error is ArgumentException or NotSupportedException)
        {
            log.OccurError = true;
            Log.Warning($"Load From File failed.{error.Message}stacktrace:{error.StackTrace}");
        }
        return log;
    }

    private void ReadRecord(ReadOnlySpan<byte> rest)
    {
        var (isDeleted, formatLength) = DataClient.ToFlag(rest);
        if (formatLength < 0 || formatLength > rest.Length - DataClient.WordSize)
            throw new ArgumentException($"A record cannot be {formatLength} bytes long here.");
        var record = rest[..(DataClient.WordSize + formatLength)];
        if (isDeleted)
        {
            GarbageCount++;
            _image.AddRange(record);
            return;
        }
        var (key, value) = DataClient.ReadBytes(record);
        Append(key, value, record);
    }

    public void Set<T>(string key, T value) where T : notnull
    {
        var record = DataClient.ToBytes(key, value);
        var isStored = _entries.TryGetValue(key, out var old);
        if (isStored && old.Size == record.Length)
        {
            Patch(old.Offset, record);
            _entries[key] = old with { Value = value };
            return;
        }
        // A file over the limit would not be loaded again, and every key in it would be lost.
        if (_entries.Values.Sum(entry => entry.Size) - old.Size + record.Length > MaxLength)
            throw new ArgumentException("Value is too long.");
        if (isStored)
            Patch(old.Offset, DataClient.ToDeleteBytes(old.Size - DataClient.WordSize));
        Append(key, value, record);
        GarbageCount++;
        if (_image.Count > MaxLength)
            Compact();
    }

    private void Patch(int offset, ReadOnlySpan<byte> bytes) => bytes.CopyTo(CollectionsMarshal.AsSpan(_image)[offset..]);

    private void Append(string key, object value, ReadOnlySpan<byte> record)
    {
        _entries[key] = new Entry(_image.Count, record.Length, value);
        _image.AddRange(record);
    }

    public void Compact()
    {
        var old = ToArray();
        _image.Clear();
        foreach (var (key, entry) in _entries.ToArray())
            Append(key, entry.Value, old.AsSpan(entry.Offset, entry.Size));
    }

    public byte[] ToArray() => [.. _image];

    private readonly record struct Entry(int Offset, int Size, object Value);
}

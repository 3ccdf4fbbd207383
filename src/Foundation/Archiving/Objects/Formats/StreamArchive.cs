/*
 * Bridges serialisers that work on streams to an archive that works on bytes and paths. Subclasses
 * supply only WriteTo and ReadFrom, and saving, loading and copying all go through that pair.
 */
namespace Vantrel.Foundation.Archiving.Objects.Formats;

/// <summary>An object archive over one of the platform's serialisers, which also makes its copies.</summary>
internal abstract class StreamArchive<T>(string fileName) : BasicObjectArchive<T>(fileName)
{
    protected abstract void WriteTo(Stream stream, T record);

    protected abstract object? ReadFrom(Stream stream);

    protected override byte[] ObjectSerialize(T record)
    {
        // The record is buffered in full, so an error in WriteTo surfaces before any bytes are
        // returned.
        var bytes = new MemoryStream();
        WriteTo(bytes, record);
        return bytes.ToArray();
    }

    protected override T? DeserializeObject(string path) => (T?)ReadFrom(new MemoryStream(File.ReadAllBytes(path)));

    /// <summary>
    /// A round trip through the format: members the serialiser skips are missing from the copy too.
    /// </summary>
    protected override T? Clone(T record) => (T?)ReadFrom(new MemoryStream(ObjectSerialize(record)));

    protected override void ReportDamage(Exception error) => Log.Warning("Failed to serialize. Reason: " + error.Message);
}

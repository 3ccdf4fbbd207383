/*
 * Keeps one record as JSON in an .xjson file, with StreamArchive handling the bytes and copies
 * around the two serialiser calls here.
 */
using System.Runtime.Serialization.Json;

namespace Vantrel.Foundation.Archiving.Objects.Formats;

/// <summary>A record's data members as JSON.</summary>
internal sealed class DataContractJsonArchive<T>(string name) : StreamArchive<T>(name + ".xjson"), IDataContractJsonArchive<T>
{
    /// <summary>
    /// Bound to the declared T, so a record of a derived type fails to write unless T declares it
    /// as a known type.
    /// </summary>
    private readonly DataContractJsonSerializer _serializer = new(typeof(T));

    protected override void WriteTo(Stream stream, T record) => _serializer.WriteObject(stream, record);

    protected override object? ReadFrom(Stream stream) => _serializer.ReadObject(stream);
}

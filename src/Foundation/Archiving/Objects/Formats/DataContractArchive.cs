using System.Runtime.Serialization;

namespace Vantrel.Foundation.Archiving.Objects.Formats;

/// <summary>A record's data members as XML.</summary>
internal sealed class DataContractArchive<T>(string name) : StreamArchive<T>(name + ".xxml"), IDataContractArchive<T>
{
    private readonly DataContractSerializer _serializer = new(typeof(T));

    protected override void WriteTo(Stream stream, T record) => _serializer.WriteObject(stream, record);

    protected override object? ReadFrom(Stream stream) => _serializer.ReadObject(stream);
}

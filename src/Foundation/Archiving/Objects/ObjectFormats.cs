using System.IO.Compression;
using System.Runtime.Serialization;
using System.Runtime.Serialization.Json;
using System.Text;
using System.Xml;
using System.Xml.Serialization;

namespace Vantrel.Foundation.Archiving.Objects;

public interface IJsonArchive<T> : IObjectArchive<T>;

/// <summary>A record as compact JSON.</summary>
internal sealed class JsonArchive<T>(string name) : BasicObjectArchive<T>(name + ".json"), IJsonArchive<T>
{
    protected override byte[] ObjectSerialize(T record) => Encoding.UTF8.GetBytes(Json.Write(record));

    protected override T? DeserializeObject(string path) => Json.Read<T>(File.ReadAllText(path));
}

public interface IBinaryArchive<T> : IObjectArchive<T>;

/// <summary>
/// A record's fields, compressed and with a checksum. The file names no type: what is made from it is always the declared
/// one, so that a crafted file cannot choose which code runs. Nothing in the game uses it.
/// </summary>
internal sealed class BinaryArchive<T>(string name) : BasicObjectArchive<T>(name + ".bin"), IBinaryArchive<T>
{
    protected override byte[] ObjectSerialize(T record)
    {
        var bytes = new MemoryStream();
        using (var writer = new StreamWriter(new GZipStream(bytes, CompressionLevel.Fastest)))
            writer.Write(JsonMap.Write(record));
        return bytes.ToArray();
    }

    protected override T? DeserializeObject(string path)
    {
        using var reader = new StreamReader(new GZipStream(File.OpenRead(path), CompressionMode.Decompress));
        return JsonMap.Read<T>(reader.ReadToEnd());
    }

    protected override T? Clone(T record) => JsonMap.Read<T>(JsonMap.Write(record));
}

public interface IFileArchive : IObjectArchive<string>;

/// <summary>One text. Nothing in the game uses it.</summary>
internal sealed class FileArchive(string name) : BasicObjectArchive<string>(name + ".txt"), IFileArchive
{
    protected override byte[] ObjectSerialize(string record) => Encoding.UTF8.GetBytes(record);

    protected override string DeserializeObject(string path) => File.ReadAllText(path);
}

/// <summary>An object archive over one of the platform's serialisers, which also makes its copies. Nothing in the game uses it.</summary>
internal abstract class StreamArchive<T>(string fileName) : BasicObjectArchive<T>(fileName)
{
    protected abstract void WriteTo(Stream stream, T record);

    protected abstract object? ReadFrom(Stream stream);

    protected override byte[] ObjectSerialize(T record)
    {
        var bytes = new MemoryStream();
        WriteTo(bytes, record);
        return bytes.ToArray();
    }

    protected override T? DeserializeObject(string path) => (T?)ReadFrom(new MemoryStream(File.ReadAllBytes(path)));

    protected override T? Clone(T record) => (T?)ReadFrom(new MemoryStream(ObjectSerialize(record)));

    protected override void ReportDamage(Exception error) => Log.Warning("Failed to serialize. Reason: " + error.Message);
}

public interface IXmlArchive<T> : IObjectArchive<T>;

/// <summary>A record as XML. What the record does not know is reported and skipped. Nothing in the game uses it.</summary>
internal sealed class XmlArchive<T>(string name) : StreamArchive<T>(name + ".xml"), IXmlArchive<T>
{
    private readonly XmlSerializer _serializer = new(typeof(T));

    protected override void WriteTo(Stream stream, T record) => _serializer.Serialize(stream, record);

    protected override object? ReadFrom(Stream stream) => _serializer.Deserialize(XmlReader.Create(stream), new XmlDeserializationEvents
    {
        OnUnknownElement = (_, found) => Log.Warning($"Unknown Node:{found.Element.Name}\t{found.Element.InnerText}"),
        OnUnknownAttribute = (_, found) => Log.Warning($"Unknown attribute {found.Attr.Name}='{found.Attr.Value}'"),
    });
}

public interface IDataContractArchive<T> : IObjectArchive<T>;

/// <summary>A record's data members as XML. Nothing in the game uses it.</summary>
internal sealed class DataContractArchive<T>(string name) : StreamArchive<T>(name + ".xxml"), IDataContractArchive<T>
{
    private readonly DataContractSerializer _serializer = new(typeof(T));

    protected override void WriteTo(Stream stream, T record) => _serializer.WriteObject(stream, record);

    protected override object? ReadFrom(Stream stream) => _serializer.ReadObject(stream);
}

public interface IDataContractJsonArchive<T> : IObjectArchive<T>;

/// <summary>A record's data members as JSON. Nothing in the game uses it.</summary>
internal sealed class DataContractJsonArchive<T>(string name) : StreamArchive<T>(name + ".xjson"), IDataContractJsonArchive<T>
{
    private readonly DataContractJsonSerializer _serializer = new(typeof(T));

    protected override void WriteTo(Stream stream, T record) => _serializer.WriteObject(stream, record);

    protected override object? ReadFrom(Stream stream) => _serializer.ReadObject(stream);
}

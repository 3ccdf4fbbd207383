using System.IO.Compression;

namespace Vantrel.Foundation.Archiving.Objects.Formats;

/// <summary>
/// A record's fields, compressed and with a checksum. The file names no type: what is made from it is always the declared
/// one, so that a crafted file cannot choose which code runs.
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

/*
 * Writes a record as UTF-8 JSON text and parses it back from the whole file, both through Json.
 */
using System.Text;

namespace Vantrel.Foundation.Archiving.Objects;

/// <summary>A record as compact JSON.</summary>
internal sealed class JsonArchive<T>(string name) : BasicObjectArchive<T>(name + ".json"), IJsonArchive<T>
{
    protected override byte[] Serialize(T record) => Encoding.UTF8.GetBytes(Json.Write(record));

    protected override T? Deserialize(string path) => Json.Read<T>(File.ReadAllText(path));
}

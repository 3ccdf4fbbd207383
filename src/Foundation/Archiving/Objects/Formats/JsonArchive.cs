/*
 * Turns a record into UTF-8 JSON text and back through Json, loading the whole file into memory
 * before parsing it.
 */
using System.Text;

namespace Vantrel.Foundation.Archiving.Objects.Formats;

/// <summary>A record as compact JSON.</summary>
internal sealed class JsonArchive<T>(string name) : BasicObjectArchive<T>(name + ".json"), IJsonArchive<T>
{
    protected override byte[] ObjectSerialize(T record) => Encoding.UTF8.GetBytes(Json.Write(record));

    protected override T? DeserializeObject(string path) => Json.Read<T>(File.ReadAllText(path));
}

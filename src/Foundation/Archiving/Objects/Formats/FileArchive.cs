/*
 * Stores a string unchanged as UTF-8 without a byte order mark, and reads the whole file back at
 * once.
 */
using System.Text;

namespace Vantrel.Foundation.Archiving.Objects.Formats;

/// <summary>One text.</summary>
internal sealed class FileArchive(string name) : BasicObjectArchive<string>(name + ".txt"), IFileArchive
{
    protected override byte[] ObjectSerialize(string record) => Encoding.UTF8.GetBytes(record);

    protected override string DeserializeObject(string path) => File.ReadAllText(path);
}

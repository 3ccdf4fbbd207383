namespace Vantrel.Foundation.Archiving.Objects;

/// <summary>A file format of the caller's own.</summary>
public interface IObjectArchiveDelegate<T>
{
    void ObjectSerialize(string filePath, T data);

    T? DeserializeObject(string filePath);
}

/// <summary>
/// An object archive in a caller's format. The registry does not know it: its maker also loads it. Nothing in the game uses it.
/// </summary>
public sealed class CustomObjectArchive<T>(string fileName, IObjectArchiveDelegate<T> format) : BasicObjectArchive<T>(fileName)
{
    protected override byte[] ObjectSerialize(T record)
    {
        // The caller's code writes a draft, so that it cannot leave the real file half written.
        var draft = FilePath + ".draft";
        try
        {
            format.ObjectSerialize(draft, record);
            return File.ReadAllBytes(draft);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    protected override T? DeserializeObject(string path) => format.DeserializeObject(path);
}

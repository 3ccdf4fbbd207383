namespace Vantrel.Foundation.Archiving.Objects;

/// <summary>A file format of the caller's own.</summary>
public interface IObjectArchiveDelegate<T>
{
    void ObjectSerialize(string filePath, T data);

    T? DeserializeObject(string filePath);
}

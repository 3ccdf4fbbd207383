namespace Vantrel.Framework.Utilities;

/// <summary>A list as a record, since a stored file always holds an object.</summary>
internal abstract class StoredList<T>
{
    [Stored] public List<T> DataList { get; set; } = [];
}

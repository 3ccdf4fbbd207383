/*
 * Names the JSON kind of object archive, whose type argument is the record.
 */
namespace Vantrel.Foundation.Archiving.Objects.Formats;

public interface IJsonArchive<T> : IObjectArchive<T>;

/*
 * Names the XML kind of object archive, whose type argument is the record.
 */
namespace Vantrel.Foundation.Archiving.Objects.Formats;

public interface IXmlArchive<T> : IObjectArchive<T>;

/*
 * Names the binary kind of object archive by its record type, adding no members.
 */
namespace Vantrel.Foundation.Archiving.Objects.Formats;

public interface IBinaryArchive<T> : IObjectArchive<T>;

/*
 * Fixes the record type to string, so this kind takes no type argument.
 */
namespace Vantrel.Foundation.Archiving.Objects.Formats;

public interface IFileArchive : IObjectArchive<string>;

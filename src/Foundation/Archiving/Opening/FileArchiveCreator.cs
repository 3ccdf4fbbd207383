/*
 * Makes FileArchive instances; the class is not generic, so nothing is closed.
 */
using Vantrel.Foundation.Archiving.Objects.Formats;

namespace Vantrel.Foundation.Archiving.Opening;

internal sealed class FileArchiveCreator() : ArchiveCreator(typeof(FileArchive));

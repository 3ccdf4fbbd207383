/*
 * Makes DataContractJsonArchive instances, taking the record type from the requested kind.
 */
using Vantrel.Foundation.Archiving.Objects.Formats;

namespace Vantrel.Foundation.Archiving.Opening;

internal sealed class DcjArchiveCreator() : ArchiveCreator(typeof(DataContractJsonArchive<>));

/*
 * Makes JsonArchive instances, taking the record type from the requested kind.
 */
using Vantrel.Foundation.Archiving.Objects.Formats;

namespace Vantrel.Foundation.Archiving.Opening;

internal sealed class JsonArchiveCreator() : ArchiveCreator(typeof(JsonArchive<>));

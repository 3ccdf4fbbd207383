/*
 * Closes BinaryArchive over the requested record type, so IBinaryArchive of int gives
 * BinaryArchive of int.
 */
using Vantrel.Foundation.Archiving.Objects.Formats;

namespace Vantrel.Foundation.Archiving.Opening;

internal sealed class BinaryArchiveCreator() : ArchiveCreator(typeof(BinaryArchive<>));

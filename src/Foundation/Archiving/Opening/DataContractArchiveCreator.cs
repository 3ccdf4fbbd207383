/*
 * Makes DataContractArchive instances; a kind without exactly one type argument throws.
 */
using Vantrel.Foundation.Archiving.Objects.Formats;

namespace Vantrel.Foundation.Archiving.Opening;

internal sealed class DataContractArchiveCreator() : ArchiveCreator(typeof(DataContractArchive<>));

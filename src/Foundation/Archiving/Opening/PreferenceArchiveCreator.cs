/*
 * Makes PreferenceArchive instances, using the class as it is, without type arguments.
 */
using Vantrel.Foundation.Archiving.KeyValues;

namespace Vantrel.Foundation.Archiving.Opening;

internal sealed class PreferenceArchiveCreator() : ArchiveCreator(typeof(PreferenceArchive));

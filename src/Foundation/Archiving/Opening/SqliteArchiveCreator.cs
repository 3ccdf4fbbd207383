/*
 * Makes SqliteArchiveImpl instances; asking for a kind it does not implement throws.
 */
using Vantrel.Foundation.Archiving.Databases;

namespace Vantrel.Foundation.Archiving.Opening;

internal sealed class SqliteArchiveCreator() : ArchiveCreator(typeof(SqliteArchiveImpl));

using Vantrel.Foundation.Archiving.Databases;
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Foundation.Archiving.Opening;

/// <summary>Makes the archives of one kind, not loaded yet.</summary>
internal interface IArchiveCreator
{
    T CreateInstance<T>(string archive) where T : IArchive;
}

internal sealed class BinaryArchiveCreator() : ArchiveCreator(typeof(BinaryArchive<>));

internal sealed class DataContractArchiveCreator() : ArchiveCreator(typeof(DataContractArchive<>));

internal sealed class DcjArchiveCreator() : ArchiveCreator(typeof(DataContractJsonArchive<>));

internal sealed class FileArchiveCreator() : ArchiveCreator(typeof(FileArchive));

internal sealed class JsonArchiveCreator() : ArchiveCreator(typeof(JsonArchive<>));

internal sealed class PreferenceArchiveCreator() : ArchiveCreator(typeof(PreferenceArchive));

internal sealed class SqliteArchiveCreator() : ArchiveCreator(typeof(SqliteArchiveImpl));

internal sealed class XmlArchiveCreator() : ArchiveCreator(typeof(XmlArchive<>));

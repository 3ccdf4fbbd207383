/*
 * Builds an archive object by reflection from the requested interface and a name. Archives picks
 * the creator by that interface and does the caching; each sealed creator supplies only the
 * implementing class, while the shared base closes it if generic, constructs it and checks the
 * result.
 */
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Foundation.Archiving;

/// <summary>Makes the archives of one kind, not loaded yet.</summary>
internal interface IArchiveCreator
{
    T CreateInstance<T>(string archive) where T : IArchive;
}

/// <summary>Makes archives of one class. A generic class is closed over the record type of the kind that is asked for.</summary>
internal abstract class ArchiveCreator(Type archiveClass) : IArchiveCreator
{
    /// <summary>
    /// The class needs a public constructor that accepts the name alone; an exception thrown inside
    /// it arrives wrapped in a TargetInvocationException.
    /// </summary>
    public T CreateInstance<T>(string archive) where T : IArchive =>
        Activator.CreateInstance(archiveClass.IsGenericType ? Close(typeof(T)) : archiveClass, archive) is T made
            ? made
            : throw new InvalidOperationException($"Can't create {typeof(T).Name} in {GetType().Name}!");

    /// <summary>
    /// Asked for IJsonArchive of Foo, this yields JsonArchive of Foo; a kind without exactly one
    /// type argument throws.
    /// </summary>
    private Type Close(Type kind) => kind.GenericTypeArguments is [var record]
        ? archiveClass.MakeGenericType(record)
        : throw new ArgumentException($"I{archiveClass.Name.Split('`')[0]} must have one generic type argument.");
}

internal sealed class JsonArchiveCreator() : ArchiveCreator(typeof(JsonArchive<>));

internal sealed class BinaryArchiveCreator() : ArchiveCreator(typeof(BinaryArchive<>));

internal sealed class FileArchiveCreator() : ArchiveCreator(typeof(FileArchive));

internal sealed class XmlArchiveCreator() : ArchiveCreator(typeof(XmlArchive<>));

internal sealed class DataContractArchiveCreator() : ArchiveCreator(typeof(DataContractArchive<>));

internal sealed class DcjArchiveCreator() : ArchiveCreator(typeof(DataContractJsonArchive<>));

internal sealed class PreferenceArchiveCreator() : ArchiveCreator(typeof(PreferenceArchive));

internal sealed class SqliteArchiveCreator() : ArchiveCreator(typeof(SqliteArchiveImpl));

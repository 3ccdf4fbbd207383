using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Foundation.Archiving;

/// <summary>Which class stands behind which kind of archive.</summary>
internal static class ArchiveCreator
{
    private static readonly Dictionary<Type, Type> _classes = new()
    {
        [typeof(IBinaryArchive<>)] = typeof(BinaryArchive<>),
        [typeof(IDataContractArchive<>)] = typeof(DataContractArchive<>),
        [typeof(IDataContractJsonArchive<>)] = typeof(DataContractJsonArchive<>),
        [typeof(IFileArchive)] = typeof(FileArchive),
        [typeof(IJsonArchive<>)] = typeof(JsonArchive<>),
        [typeof(IPreferenceArchive)] = typeof(PreferenceArchive),
        [typeof(ISqliteArchive)] = typeof(SqliteArchiveImpl),
        [typeof(IXmlArchive<>)] = typeof(XmlArchive<>),
    };

    /// <summary>Makes an archive that is not loaded yet.</summary>
    public static Archive Create(Type kind, string name)
    {
        if (!_classes.TryGetValue(kind.IsGenericType ? kind.GetGenericTypeDefinition() : kind, out var type))
            throw new KeyNotFoundException($"{kind.FullName}'s creator not found.");
        return (Archive)Activator.CreateInstance(kind.IsGenericType ? type.MakeGenericType(kind.GenericTypeArguments) : type, name)!;
    }
}

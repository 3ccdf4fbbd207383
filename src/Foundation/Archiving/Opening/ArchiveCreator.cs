namespace Vantrel.Foundation.Archiving.Opening;

/// <summary>Makes archives of one class. A generic class is closed over the record type of the kind that is asked for.</summary>
internal abstract class ArchiveCreator(Type archiveClass) : IArchiveCreator
{
    public T CreateInstance<T>(string archive) where T : IArchive =>
        Activator.CreateInstance(archiveClass.IsGenericType ? Close(typeof(T)) : archiveClass, archive) is T made
            ? made
            : throw new InvalidOperationException($"Can't create {typeof(T).Name} in {GetType().Name}!");

    private Type Close(Type kind) => kind.GenericTypeArguments is [var record]
        ? archiveClass.MakeGenericType(record)
        : throw new ArgumentException($"I{archiveClass.Name.Split('`')[0]} must have one generic type argument.");
}

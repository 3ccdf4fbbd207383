namespace Vantrel.Foundation.Archiving.Opening;

/// <summary>Makes the archives of one kind, not loaded yet.</summary>
internal interface IArchiveCreator
{
    T CreateInstance<T>(string archive) where T : IArchive;
}

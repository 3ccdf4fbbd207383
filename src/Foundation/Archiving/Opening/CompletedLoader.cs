namespace Vantrel.Foundation.Archiving.Opening;

/// <summary>The loader of an archive whose load is over.</summary>
internal class CompletedLoader(Archive archive) : ILoader
{
    public Archive Archive => archive;

    public IArchive Value => archive;
}

namespace Vantrel.Foundation.Archiving.Opening;

/// <summary>The loader of an archive whose load is over.</summary>
internal class CompletedLoader(Archive archive) : ILoader
{
    public Archive Archive => archive;

    public IArchive Value => archive;
}

/// <summary>Does the whole load while it is made.</summary>
internal sealed class SyncLoader : CompletedLoader
{
    public SyncLoader(Archive archive) : base(archive)
    {
        if (archive is ILoadable loadable)
            loadable.PostLoading(loadable.LoadingOnBackground());
    }
}

namespace Vantrel.Foundation.Archiving.Opening;

/// <summary>Does the whole load while it is made.</summary>
internal sealed class SyncLoader : CompletedLoader
{
    public SyncLoader(Archive archive) : base(archive)
    {
        if (archive is ILoadable loadable)
            loadable.PostLoading(loadable.LoadingOnBackground());
    }
}

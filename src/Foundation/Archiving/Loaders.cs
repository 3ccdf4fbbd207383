namespace Vantrel.Foundation.Archiving;

/// <summary>Carries an archive through its load. However many ask for it, what was read is taken in once.</summary>
internal interface ILoader
{
    /// <summary>The archive, loaded or not.</summary>
    Archive Archive { get; }

    /// <summary>The loaded archive. Reading it blocks until the load has ended.</summary>
    IArchive Value { get; }
}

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

/// <summary>Reads the file on a worker, and hands the result to the archive when that is first asked for.</summary>
internal sealed class AsyncLoader(Archive archive) : ILoader
{
    private bool _hasPosted;

    public Task<object?> LoadingTask { get; } =
        archive is ILoadable loadable ? Workers.Run(loadable.LoadingOnBackground) : Task.FromResult<object?>(null);

    public Archive Archive => archive;

    public IArchive Value => WhenCompleted().Value;

    public CompletedLoader WhenCompleted()
    {
        TriggerPost();
        return new(archive);
    }

    private void TriggerPost()
    {
        if (_hasPosted)
            return;
        _hasPosted = true;
        (archive as ILoadable)?.PostLoading(LoadingTask.GetAwaiter().GetResult());
    }
}

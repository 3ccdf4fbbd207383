namespace Vantrel.Foundation.Archiving.Opening;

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

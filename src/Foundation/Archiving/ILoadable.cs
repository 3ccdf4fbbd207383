namespace Vantrel.Foundation.Archiving;

/// <summary>An archive that is read in two halves, so that the slow one can be left to a worker.</summary>
public interface ILoadable
{
    /// <summary>Reads the file. It touches nothing else, so any thread may do it.</summary>
    object? LoadingOnBackground();

    /// <summary>Takes in what was read, on the main thread.</summary>
    void PostLoading(object? result);
}

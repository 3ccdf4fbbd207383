namespace Vantrel.Framework.Experiments.Remote;

/// <summary>Puts players into groups of local experiments, as a remote list says.</summary>
internal interface IDistributeService
{
    /// <summary>Stores the list that has just been fetched.</summary>
    void SyncDistribution();

    /// <summary>Applies the stored list to the open experiments.</summary>
    void SyncExperiments();
}

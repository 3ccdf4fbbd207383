/*
 * Stores a remote list of group assignments and applies it to local experiments, behind an
 * interface that splits the work in two. SyncDistribution asks the registered remote configuration
 * for the list and writes it to the archive; SyncExperiments reads the archive and hands each
 * fitting entry to its experiment. Experiments must be open by then, since an entry whose
 * experiment is not found is skipped and not kept for later.
 */
using System.Text.Json;
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Experiments.Remote;

/// <summary>
/// To use a new list in the same run, call SyncDistribution before SyncExperiments.
/// </summary>
internal interface IDistributeService
{
    /// <summary>Stores the list that has just been fetched.</summary>
    void SyncDistribution();

    /// <summary>Applies the stored list to the open experiments.</summary>
    void SyncExperiments();
}

/// <summary>The remote list that puts players into groups of local experiments. The last one received is kept for later runs.</summary>
internal sealed class FirebaseDistributeService : IDistributeService
{
    private IJsonArchive<DistributionConfig> DistributeArchive { get; } =
        Archives.GetArchive<IJsonArchive<DistributionConfig>>("lib_exp_distributions");

    private enum DistributeObject { All, NewUser, OldUser }

    public void SyncDistribution()
    {
        ExperimentLog.Info("Start SyncDistribution--------->");
        try
        {
            // The pattern fails without a registered remote configuration as well as for a value
            // from another source; either way the stored list stays.
            if (D.Resolve<IRemoteConfig>()?.GetValue("experiments_distribution") is { Source: ValueSource.Remote } value)
                Store(value.StringValue);
        }
        catch (InvalidOperationException error)
        {
            // The error ends here, so the caller can go on with the list stored earlier.
            ExperimentLog.Warn($"Get distribution failed.{error}");
        }
    }

    private void Store(string text)
    {
        if (text.Length == 0)
            ExperimentLog.Warn("Distribution config's text is null.");
        try
        {
            // Assigned only once parsing has succeeded, so a JsonException keeps the earlier list.
            DistributeArchive.Value = Json.Read<DistributionConfig>(text);
            // Not awaited: the caller goes on before the save has ended and does not learn its
            // result.
            DistributeArchive.Save().Detach();
        }
        catch (JsonException error)
        {
            ExperimentLog.Warn($"JsonUtility from json content [{text}] parse failed.{error}");
        }
    }

    public void SyncExperiments()
    {
        ExperimentLog.Info("Start SyncExperiments--------->");
        if (DistributeArchive.MemoryValue is not { Configs: { Length: > 0 } entries })
        {
            var isMissing = DistributeArchive.MemoryValue is null;
            ExperimentLog.Warn(isMissing ? "Distribution config is null." : "Distribution config's length is 0.");
            return;
        }
        // Until ExperimentUserHelper.Install has run this is false, and each player would be
        // treated as an old one.
        var isNewUser = ExperimentUserHelper.IsNewUser();
        foreach (var entry in entries.Where(entry => entry.Enable && IsDistributionObject(entry.Target, isNewUser)))
            ExperimentClient.GetLocalExperiment(entry.ExperimentName)?.DistributeGroupTo(entry.Group);
    }

    /// <summary>
    /// An old player passes for All and OldUser, a new one for All and NewUser.
    /// </summary>
    private static bool IsDistributionObject(DistributeObject target, bool isNewUser) =>
        target == DistributeObject.All || target == (isNewUser ? DistributeObject.NewUser : DistributeObject.OldUser);

    private sealed class DistributionConfig
    {
        [Stored("configs")] public Config[] Configs { get; init; } = [];
    }

    private sealed class Config
    {
        [Stored("experimentName")] public string ExperimentName { get; init; } = "";
        /// <summary>
        /// False when it is never set, so an entry has to be switched on expressly to have an
        /// effect.
        /// </summary>
        [Stored("enable")] public bool Enable { get; init; }
        [Stored("distributeGroup")] public ExperimentGroup Group { get; init; }
        /// <summary>
        /// Starts as All, the enum's zero value, so an entry that sets no target applies to new and
        /// old players alike.
        /// </summary>
        [Stored("distributeObject")] public DistributeObject Target { get; init; }
    }
}

/*
 * Keeps a remote list of group assignments in an archive and applies it to local experiments.
 * SyncDistribution writes the list and SyncExperiments reads it, and the archive is all that the
 * two share. Applying therefore needs no fetch just before it, only a list in the archive's
 * memory.
 */
using System.Text.Json;
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;
using Vantrel.Framework.RemoteConfig;

namespace Vantrel.Framework.Experiments;

/// <summary>The remote list that puts players into groups of local experiments. The last one received is kept for later runs.</summary>
internal sealed class FirebaseDistributeService
{
    private readonly IJsonArchive<DistributionConfig> _archive = Archives.GetArchive<IJsonArchive<DistributionConfig>>("lib_exp_distributions");

    private enum DistributeObject { All, NewUser, OldUser }

    public void SyncDistribution(IRemoteConfig remote)
    {
        ExperimentLog.Info("Start SyncDistribution--------->");
        try
        {
            // A value from any source but Remote is passed over, and the stored list stays as it
            // was.
            if (remote.GetValue("experiments_distribution") is { Source: ValueSource.Remote } value)
                Store(value.StringValue);
        }
        catch (InvalidOperationException error)
        {
            ExperimentLog.Warn($"Get distribution failed.{error}");
        }
    }

    private void Store(string text)
    {
        if (text.Length == 0)
            ExperimentLog.Warn("Distribution config's text is null.");
        try
        {
            // Parsing comes before the assignment, so text that raises JsonException leaves the
            // earlier list in place.
            _archive.Value = Json.Read<DistributionConfig>(text);
            _archive.Save().Detach();
        }
        catch (JsonException error)
        {
            ExperimentLog.Warn($"JsonUtility from json content [{text}] parse failed.{error}");
        }
    }

    public void SyncExperiments()
    {
        ExperimentLog.Info("Start SyncExperiments--------->");
        // Fails for a missing list as well as for one without entries; in both cases no
        // experiment's group is touched.
        if (_archive.MemoryValue is not { Configs: { Length: > 0 } entries })
        {
            ExperimentLog.Warn(_archive.MemoryValue is null ? "Distribution config is null." : "Distribution config's length is 0.");
            return;
        }
        var player = ExperimentUserHelper.IsNewUser() ? DistributeObject.NewUser : DistributeObject.OldUser;
        // For a new player, entries for All and NewUser pass and those for OldUser do not. An
        // entry whose experiment is not found is skipped. When two entries name the same
        // experiment, they apply in list order, so the last accepted group wins.
        foreach (var entry in entries.Where(entry => entry.Enable && (entry.Target == DistributeObject.All || entry.Target == player)))
            ExperimentClient.GetLocalExperiment(entry.ExperimentName)?.DistributeGroupTo(entry.Group);
    }

    private sealed class DistributionConfig
    {
        [Stored("configs")] public Entry[] Configs { get; init; } = [];
    }

    private sealed class Entry
    {
        [Stored("experimentName")] public string ExperimentName { get; init; } = "";
        [Stored("enable")] public bool Enable { get; init; }
        [Stored("distributeGroup")] public ExperimentGroup Group { get; init; }
        [Stored("distributeObject")] public DistributeObject Target { get; init; }
    }
}

/*
 * Turns a configured local experiment into a stored record. Open looks the record up by the
 * experiment's name, then either keeps it and lets Continue adapt it, or builds a new one with
 * Join. A new or changed record is saved before Open returns it. UpdateExperiment and Close use
 * the same key, so a name must stay the same for its record to be found.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Framework.Experiments.Local;

/// <summary>Opens, stores and deletes the records of local experiments.</summary>
internal static class LocalExperimentHelper
{
    private const string ArchivePrefix = "pkg_exp_";

    /// <summary>Null when there is no record yet and the experiment is not meant for this player.</summary>
    public static async Task<LocalExperiment?> Open(LocalExpConfig config, InitialConfiguration configuration)
    {
        config.RequireIdentity();
        if (config.Weights.Length == 0)
            throw new ArgumentException("Local experiment's weights array can not be null or empty.");
        var stored = ArchiveOf(config.ExperimentName).Value;
        // The target is tested only without a record, so a player who has joined stays in even
        // when the target no longer fits.
        if (stored is null && !IsExperimentObject(config.TargetObject))
            return null;

        // A record whose own group does not match is replaced by a fresh draw. Migration is asked
        // only when there is no record at all.
        var experiment = stored is not null && stored.IsMatched(stored.OriginGroup)
            ? stored
            : Join(config, stored is null ? configuration.ExecuteMigrateGroup(config.ExperimentName) : ExperimentGroup.Invalidate);
        // For a joined experiment the first test is already true, so Continue is not run on it.
        if (experiment != stored || Continue(experiment, config))
            await UpdateExperiment(experiment);
        return experiment;
    }

    private static IJsonArchive<LocalExperiment> ArchiveOf(string name) =>
        Archives.GetArchive<IJsonArchive<LocalExperiment>>(ArchivePrefix + name);

    /// <summary>
    /// OnlyExperimentUser falls to the last case, so such an experiment opens only for players who
    /// already have a record.
    /// </summary>
    private static bool IsExperimentObject(ExperimentObject target) => target switch
    {
        ExperimentObject.All => true,
        ExperimentObject.OnlyNewUser => ExperimentUserHelper.IsNewUser(),
        ExperimentObject.OnlyUpgradeUser => !ExperimentUserHelper.IsNewUser(),
        _ => false,
    };

    private static LocalExperiment Join(LocalExpConfig config, ExperimentGroup migrated)
    {
        var experiment = new LocalExperiment();
        // Sync comes first because it copies the weights; until then GroupCount is 0.
        experiment.Sync(config);
        experiment.OriginGroup = experiment.IsMatched(migrated) ? migrated : GroupWeights.Regroup(config.Weights);
        return experiment;
    }

    /// <summary>Brings a stored record in line with this version's configuration. Returns whether that changed it.</summary>
    private static bool Continue(LocalExperiment experiment, LocalExpConfig config)
    {
        // Must come before Sync, which overwrites the stored weights. Stored [1, 1] against
        // configured [50, 50] is no conflict, as the factor 50 fits both; against [50, 30] it is
        // one.
        if (experiment.IsConflict(config.Weights) && RegroupsOnConflict(config.Strategy))
            experiment.OriginGroup = GroupWeights.Regroup(config.Weights);
        // Takes over the new weights even where the group was kept, so once saved, the same change
        // is no conflict at the next start. Conflicting weights are unequal, so a regroup is
        // reported as a change too.
        return experiment.Sync(config);
    }

    private static bool RegroupsOnConflict(GroupConflictStrategy strategy) => strategy switch
    {
        GroupConflictStrategy.RegroupAll => true,
        GroupConflictStrategy.RegroupNewUser => ExperimentUserHelper.IsNewUser(),
        GroupConflictStrategy.NotSupported => throw new InvalidOperationException("Grouping Conflict!"),
        _ => throw new NotSupportedException($"GroupConflictStrategy's value {strategy} is not supported."),
    };

    public static Task UpdateExperiment(LocalExperiment experiment)
    {
        var archive = ArchiveOf(experiment.Name);
        archive.Value = experiment;
        return archive.Save();
    }

    public static void Close(LocalExperiment experiment) =>
        Archives.DeleteArchive<IJsonArchive<LocalExperiment>>(ArchivePrefix + experiment.Name);
}

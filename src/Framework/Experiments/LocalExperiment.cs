/*
 * Holds a local experiment's state and also opens, stores and deletes its record. Open either
 * continues the stored record or joins the player anew, and saves only when the JSON has changed.
 * The drawn group lives in the record, while a distributed group is laid over it in memory and
 * hides it until Close. Whether a player is new comes from ExperimentUserHelper, whose Install has
 * to run first.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Framework.Experiments;

/// <summary>An experiment whose group is drawn once, by weights. A remotely distributed group outranks all others, for one run.</summary>
public sealed class LocalExperiment : BasicExperiment
{
    private const string ArchivePrefix = "pkg_exp_";

    [Stored("weights")] private int[] _weights = [];

    /// <summary>
    /// Has no Stored attribute, unlike the weights; DistributeGroupTo has to set it again in each
    /// run.
    /// </summary>
    public ExperimentGroup DistributeGroup { get; private set; }
    /// <summary>
    /// Tests the same condition as GroupSource, so that the group and its source always belong
    /// together; change both or neither.
    /// </summary>
    public override ExperimentGroup Group => DistributeGroup == ExperimentGroup.Invalidate ? base.Group : DistributeGroup;
    public override GroupSource GroupSource => DistributeGroup == ExperimentGroup.Invalidate ? base.GroupSource : GroupSource.DistributeGroup;
    public override ExperimentMode ExperimentMode => ExperimentMode.Local;
    public override int GroupCount => _weights.Length;

    /// <summary>Null when there is no record yet and the experiment is not meant for this player.</summary>
    internal static async Task<LocalExperiment?> Open(LocalExpConfig config, InitialConfiguration configuration)
    {
        var stored = ArchiveOf(config.ExperimentName).Value;
        if (stored is null && !IsExperimentObject(config.TargetObject))
            return null;
        // Taken before Continue, which changes the stored object itself. A later snapshot would
        // already hold the changes, and they would not be saved.
        var before = Json.Write(stored);
        // A record whose group does not match is drawn again without asking for migration.
        var experiment = stored is not null && stored.IsMatched(stored.OriginGroup)
            ? stored.Continue(config)
            : Join(config, stored is null ? configuration.MigrateGroup?.Invoke(config.ExperimentName) : null);
        if (Json.Write(experiment) != before)
            await experiment.Store();
        return experiment;
    }

    private static IJsonArchive<LocalExperiment> ArchiveOf(string name) => Archives.GetArchive<IJsonArchive<LocalExperiment>>(ArchivePrefix + name);

    private static bool IsExperimentObject(ExperimentObject target) => target switch
    {
        ExperimentObject.All => true,
        ExperimentObject.OnlyNewUser => ExperimentUserHelper.IsNewUser(),
        ExperimentObject.OnlyUpgradeUser => !ExperimentUserHelper.IsNewUser(),
        _ => false,
    };

    private static LocalExperiment Join(LocalExpConfig config, ExperimentGroup? migrated)
    {
        var experiment = new LocalExperiment { _weights = config.Weights };
        experiment.Sync(config);
        // The migrated group counts only if it matches; otherwise the weights decide. With [50,
        // 50], a draw of 49 gives A and one of 50 gives B.
        experiment.OriginGroup = migrated is { } group && experiment.IsMatched(group) ? group : GroupWeights.Regroup(config.Weights);
        return experiment;
    }

    private LocalExperiment Continue(LocalExpConfig config)
    {
        // Compares with the old weights, so it has to precede their replacement below. From [2, 1]
        // to [4, 2] the group stays, as both are doubled; [4, 1] is a conflict.
        if (GroupWeights.IsConflict(_weights, config.Weights) && RegroupsOnConflict(config.Strategy))
            OriginGroup = GroupWeights.Regroup(config.Weights);
        Sync(config);
        // Replaced even when the group was kept, so this change does not count as a conflict again
        // once it is stored.
        _weights = config.Weights;
        return this;
    }

    /// <summary>
    /// Asked only after a conflict was found, so NotSupported throws out of Open just when the
    /// shares have changed.
    /// </summary>
    private static bool RegroupsOnConflict(GroupConflictStrategy strategy) => strategy switch
    {
        GroupConflictStrategy.RegroupAll => true,
        GroupConflictStrategy.RegroupNewUser => ExperimentUserHelper.IsNewUser(),
        GroupConflictStrategy.NotSupported => throw new InvalidOperationException("Grouping Conflict!"),
        _ => throw new NotSupportedException($"GroupConflictStrategy's value {strategy} is not supported."),
    };

    /// <summary>
    /// A group that does not match leaves the earlier one in force. The warning is left out when it
    /// equals the current value, for example Invalidate while nothing is distributed.
    /// </summary>
    internal void DistributeGroupTo(ExperimentGroup newGroup)
    {
        if (IsMatched(newGroup))
            DistributeGroup = newGroup;
        else if (newGroup != DistributeGroup)
            ExperimentLog.Warn($"Distribute experiment [{Name}] to new group [{newGroup}] exception.");
    }

    internal override Task Store()
    {
        var archive = ArchiveOf(Name);
        archive.Value = this;
        return archive.Save();
    }

    internal override void Close()
    {
        base.Close();
        // An object that is still held elsewhere stops showing the distributed group once it is
        // closed.
        DistributeGroup = ExperimentGroup.Invalidate;
        Archives.DeleteArchive<IJsonArchive<LocalExperiment>>(ArchivePrefix + Name);
    }
}

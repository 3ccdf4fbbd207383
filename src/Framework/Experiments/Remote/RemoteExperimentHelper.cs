/*
 * Turns a checked configuration into an experiment backed by an archive named after it. Open loads
 * the record, takes the group from the remote values or else keeps the stored one, and saves when
 * Sync, the group or Correct reports a change. UpdateExperiment and Close reach the same record
 * through the shared prefix.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Framework.Experiments.Remote;

/// <summary>Opens, stores and deletes the records of remote experiments.</summary>
internal static class RemoteExperimentHelper
{
    private const string ArchivePrefix = "rem_exp_";

    /// <param name="config">One that has passed its check, so that all its variants have equally many arguments.</param>
    /// <param name="remote">Where the current values are read.</param>
    public static RemoteExperiment Open(RemoteExpConfig config, RemoteClient remote)
    {
        config.RequireIdentity();
        var experiment = ArchiveOf(config.ExperimentName).Value ?? new();
        var group = remote.IsReady ? MatchGroup(config.VariantInfos, remote) : experiment.OriginGroup;
        var isChanged = experiment.Sync(config) || group != experiment.OriginGroup;
        experiment.OriginGroup = group;
        // Correct stands before the || so that it runs even when a change is already known; it
        // must also see the group just assigned.
        if (experiment.Correct() || isChanged)
            UpdateExperiment(experiment).Detach();
        return experiment;
    }

    private static IJsonArchive<RemoteExperiment> ArchiveOf(string name) =>
        Archives.GetArchive<IJsonArchive<RemoteExperiment>>(ArchivePrefix + name);

    private static ExperimentGroup MatchGroup(VariantInfo[] variants, RemoteClient remote)
    {
        // Keys and their order come from the first variant, and records compare by value: a=1, b=2
        // does not match a variant listing b=2, a=1.
        var current = Array.ConvertAll(variants[0].Arguments, argument => argument with { V = remote.GetRemoteValue(argument.K) });
        return Array.Find(variants, variant => variant.Arguments.SequenceEqual(current))?.Group ?? ExperimentGroup.Invalidate;
    }

    public static Task UpdateExperiment(RemoteExperiment experiment)
    {
        var archive = ArchiveOf(experiment.Name);
        archive.Value = experiment;
        return archive.Save();
    }

    public static void Close(RemoteExperiment experiment) =>
        Archives.DeleteArchive<IJsonArchive<RemoteExperiment>>(ArchivePrefix + experiment.Name);
}

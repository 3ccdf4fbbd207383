/*
 * Ties a remote experiment to its archive and works out the player's group. Open loads the stored
 * experiment or makes a new one, applies the configuration, matches the remote values if they are
 * ready, drops groups that no longer match, and saves if the serialized form changed. Store and
 * Close use the same archive name, built from the prefix and the experiment's name.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Framework.Experiments;

/// <summary>An experiment whose group is the variant that equals the current remote values. It is stored for runs without those.</summary>
public sealed class RemoteExperiment : BasicExperiment
{
    private const string ArchivePrefix = "rem_exp_";

    private VariantInfo[] _variants = [];

    public override ExperimentMode ExperimentMode => ExperimentMode.Remote;
    public override int GroupCount => _variants.Length;

    internal static RemoteExperiment Open(RemoteExpConfig config, RemoteClient remote)
    {
        var stored = ArchiveOf(config.ExperimentName).Value;
        // Must be written before anything below, because experiment is the stored object itself
        // when there is one, and later changes would show in both.
        var before = Json.Write(stored);
        var experiment = stored ?? new();
        experiment.Sync(config);
        experiment._variants = config.VariantInfos;
        // Without ready remote values the stored group stays, so a player keeps it offline.
        if (remote.IsReady)
            experiment.OriginGroup = MatchGroup(config.VariantInfos, remote);
        // Runs after matching and before the comparison, so that a cleared group is saved too.
        experiment.Correct();
        if (Json.Write(experiment) != before)
            experiment.Store().Detach();
        return experiment;
    }

    private static IJsonArchive<RemoteExperiment> ArchiveOf(string name) => Archives.GetArchive<IJsonArchive<RemoteExperiment>>(ArchivePrefix + name);

    private static ExperimentGroup MatchGroup(VariantInfo[] variants, RemoteClient remote)
    {
        // Copies the first variant's arguments with their values replaced by the remote ones.
        // SequenceEqual then needs equal keys, values and order; the first variant that fits wins.
        var current = Array.ConvertAll(variants[0].Arguments, argument => argument with { V = remote.GetRemoteValue(argument.K) });
        return Array.Find(variants, variant => variant.Arguments.SequenceEqual(current))?.Group ?? ExperimentGroup.Invalidate;
    }

    private void Correct()
    {
        if (!IsMatched(OriginGroup))
            OriginGroup = ExperimentGroup.Invalidate;
        if (!IsMatched(ForceGroup))
            ForceGroup = ExperimentGroup.Invalidate;
    }

    /// <summary>One "key=value" line for each argument of the player's variant.</summary>
    public string GetEntriesDesc() =>
        string.Concat(Array.Find(_variants, variant => variant.Group == Group)?.Arguments.Select(argument => $"{argument.K}={argument.V}\n") ?? []);

    internal override Task Store()
    {
        var archive = ArchiveOf(Name);
        archive.Value = this;
        return archive.Save();
    }

    internal override void Close()
    {
        base.Close();
        Archives.DeleteArchive<IJsonArchive<RemoteExperiment>>(ArchivePrefix + Name);
    }
}

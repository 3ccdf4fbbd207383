namespace Vantrel.Framework.Experiments.Local;

internal enum ExperimentObject { All, OnlyNewUser, OnlyUpgradeUser, OnlyExperimentUser }

internal enum GroupConflictStrategy { NotSupported, RegroupNewUser, RegroupAll }

/// <summary>A local experiment as it is configured: who takes part, and what happens to them when the weights change.</summary>
internal sealed class LocalExpConfig : BasicExperimentConfig
{
    [Stored("weights")] public int[] Weights { get; init; } = [];
    [Stored("targetObject")] public ExperimentObject TargetObject { get; init; }
    [Stored("strategy")] public GroupConflictStrategy Strategy { get; init; }

    public override bool Check() => base.Check() && Weights.Length > 0;
}

/// <summary>An experiment whose group is drawn once, by weights. A remotely distributed group outranks all others, for one run.</summary>
public sealed class LocalExperiment : BasicExperiment
{
    [Stored("weights")] private int[] _weights = [];

    public ExperimentGroup DistributeGroup { get; private set; }

    public override ExperimentGroup Group => DistributeGroup == ExperimentGroup.Invalidate ? base.Group : DistributeGroup;

    public override GroupSource GroupSource =>
        DistributeGroup == ExperimentGroup.Invalidate ? base.GroupSource : GroupSource.DistributeGroup;

    public override ExperimentMode ExperimentMode => ExperimentMode.Local;

    public override int GroupCount => _weights.Length;

    internal bool IsConflict(int[] weights) => GroupWeights.IsConflict(_weights, weights);

    internal override bool Sync(BasicExperimentConfig config)
    {
        if (config is not LocalExpConfig local)
            return false;
        var isChanged = base.Sync(config) || !_weights.SequenceEqual(local.Weights);
        _weights = local.Weights;
        return isChanged;
    }

    internal void DistributeGroupTo(ExperimentGroup newGroup)
    {
        if (IsMatched(newGroup))
            DistributeGroup = newGroup;
        else if (newGroup != DistributeGroup)
            ExperimentLog.Warn($"Distribute experiment [{Name}] to new group [{newGroup}] exception.");
    }

    internal override Task Store() => LocalExperimentHelper.UpdateExperiment(this);

    internal override void Close()
    {
        base.Close();
        DistributeGroup = ExperimentGroup.Invalidate;
        LocalExperimentHelper.Close(this);
    }
}

/// <summary>Draws a local experiment's group by its weights, and tells whether the weights have changed.</summary>
public static class GroupWeights
{
    /// <summary>Draws a group, each with the chance of its share of the weights.</summary>
    public static ExperimentGroup Regroup(int[] weights)
    {
        if (weights.Length == 0)
            throw new ArgumentException("Weights array can't be null or empty.");
        var left = Rng.Index(weights.Sum());
        for (var index = 0; index < weights.Length; index++)
            if ((left -= weights[index]) < 0)
                return (ExperimentGroup)(index + 1);
        throw new IndexOutOfRangeException("At least one group needs a weight above 0.");
    }

    /// <summary>Whether the shares differ. Weights that were only multiplied by a whole number are no conflict.</summary>
    public static bool IsConflict(int[] stored, int[] configured)
    {
        if (stored.Length != configured.Length || stored.Length == 0)
            return stored.Length != configured.Length;
        var (small, big) = stored[0] < configured[0] ? (stored, configured) : (configured, stored);
        if (small[0] == 0 && big[0] != 0)
            return true;
        var factor = small[0] == 0 ? 1 : big[0] / small[0];
        return big.Zip(small).Skip(1).Any(pair => pair.First != factor * pair.Second);
    }
}

namespace Vantrel.Framework.Experiments.Local;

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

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

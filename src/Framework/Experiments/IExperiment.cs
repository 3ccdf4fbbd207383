namespace Vantrel.Framework.Experiments;

public enum ExperimentGroup { Invalidate, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z }

public enum ExperimentMode { Local, Remote }

public enum GroupSource { OriginGroup = 1, ForceGroup, DistributeGroup }

/// <summary>An A/B experiment, and the group that this player is in.</summary>
public interface IExperiment
{
    string Name { get; }
    ExperimentGroup Group { get; }
    ExperimentMode ExperimentMode { get; }
    int GroupCount { get; }
    int Id { get; }
    GroupSource GroupSource { get; }
}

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

/// <summary>The stored record of an experiment. A forced group outranks the one that the player was put in.</summary>
public abstract class BasicExperiment : IExperiment
{
    [Stored("id")] public int Id { get; private set; }
    [Stored("experimentName")] public string Name { get; private set; } = "";
    [Stored("forceGroup")] private protected ExperimentGroup ForceGroup { get; set; }
    [Stored("group")] internal ExperimentGroup OriginGroup { get; set; }

    public virtual ExperimentGroup Group => ForceGroup == ExperimentGroup.Invalidate ? OriginGroup : ForceGroup;
    public virtual GroupSource GroupSource => ForceGroup == ExperimentGroup.Invalidate ? GroupSource.OriginGroup : GroupSource.ForceGroup;
    public abstract ExperimentMode ExperimentMode { get; }
    public abstract int GroupCount { get; }

    public bool IsMatched(ExperimentGroup group) => group > 0 && (int)group <= GroupCount;

    /// <summary>Returns whether that changed anything. <see cref="ExperimentGroup.Invalidate"/> lifts the force.</summary>
    public bool SetForceGroup(ExperimentGroup newGroup)
    {
        if (newGroup == ForceGroup)
            return false;
        if (newGroup != ExperimentGroup.Invalidate && !IsMatched(newGroup))
            throw new ArgumentException($"New group value [{newGroup}] exception.");
        ForceGroup = newGroup;
        return true;
    }

    /// <summary>Lifts a forced group for good, without a report.</summary>
    public void ClearForceGroup()
    {
        if (SetForceGroup(ExperimentGroup.Invalidate))
            Store().Detach();
    }

    /// <summary>Takes over what the configuration says. Returns whether that changed anything which is stored.</summary>
    internal virtual bool Sync(BasicExperimentConfig config)
    {
        var isChanged = (Id, Name) != (config.Id, config.ExperimentName);
        Id = config.Id;
        Name = config.ExperimentName;
        return isChanged;
    }

    internal abstract Task Store();

    /// <summary>Leaves the group and deletes the record.</summary>
    internal virtual void Close() => OriginGroup = ForceGroup = ExperimentGroup.Invalidate;
}

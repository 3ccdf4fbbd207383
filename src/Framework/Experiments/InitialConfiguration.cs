using Vantrel.Framework.Experiments.Remote;

namespace Vantrel.Framework.Experiments;

/// <summary>Options for the start of the <see cref="ExperimentClient"/>.</summary>
/// <param name="migrate">Asked for an experiment that has no record yet.</param>
/// <param name="filter">By an experiment's name, whether to open it.</param>
public sealed class InitialConfiguration(LocalExperimentMigrateCallback? migrate = null, Func<string, bool>? filter = null)
{
    /// <summary>Raised when all configured experiments are open, before they are reported.</summary>
    public event Action<IExperimentHandle>? DynamicExperimentEvent;

    /// <summary>How long the start waits for remote data; a negative value waits without limit.</summary>
    public long RemoteTimeoutInMs { get; init; } = -1;

    internal bool ShouldHandleDynamic => DynamicExperimentEvent is not null;

    internal ExperimentGroup ExecuteMigrateGroup(string name) => migrate?.Invoke(name) ?? ExperimentGroup.Invalidate;

    internal bool ExecuteFilter(string name) => filter?.Invoke(name) ?? true;

    internal void ExecuteDynamicExperiment(IExperimentHandle handle) => DynamicExperimentEvent?.Invoke(handle);
}

/// <summary>The group of an experiment that an older version had stored elsewhere.</summary>
public delegate ExperimentGroup LocalExperimentMigrateCallback(string experimentName);

/// <summary>What the hook for dynamic experiments is given. It is opaque to the hook.</summary>
public interface IExperimentHandle;

internal sealed record ExperimentHandleImpl(InitialConfiguration Configuration, IDistributeService Service) : IExperimentHandle;

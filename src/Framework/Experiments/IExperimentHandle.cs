using Vantrel.Framework.Experiments.Remote;

namespace Vantrel.Framework.Experiments;

/// <summary>What the hook for dynamic experiments is given. It is opaque to the hook.</summary>
public interface IExperimentHandle;

internal sealed record ExperimentHandleImpl(InitialConfiguration Configuration, IDistributeService Service) : IExperimentHandle;

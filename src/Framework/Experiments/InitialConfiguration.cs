namespace Vantrel.Framework.Experiments;

/// <summary>Options for the start of the <see cref="ExperimentClient"/>.</summary>
public sealed record InitialConfiguration
{
    /// <summary>How long the start waits for remote data; a negative value waits without limit.</summary>
    public long RemoteTimeoutInMs { get; init; } = -1;

    /// <summary>By an experiment's name, the group that an older version had stored elsewhere.</summary>
    public Func<string, ExperimentGroup>? MigrateGroup { get; init; }

    /// <summary>By an experiment's name, whether to open it.</summary>
    public Func<string, bool>? Filter { get; init; }

    /// <summary>Runs when all configured experiments are open, before they are reported.</summary>
    public Action? DynamicExperimentEvent { get; init; }
}

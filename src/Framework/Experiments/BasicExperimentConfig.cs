/*
 * Holds an experiment's id and name and tests them in two ways: Check answers false, which suits
 * filtering a list, while RequireIdentity throws.
 */
namespace Vantrel.Framework.Experiments;

/// <summary>What identifies a configured experiment.</summary>
internal abstract class BasicExperimentConfig
{
    [Stored("id")] public int Id { get; init; }
    [Stored("experimentName")] public string ExperimentName { get; init; } = "";

    /// <summary>
    /// An id left out of the configuration is 0 and so fails.
    /// </summary>
    private bool HasValidId => Id is >= 1 and <= 999;

    public virtual bool Check() => HasValidId && !string.IsNullOrWhiteSpace(ExperimentName);

    public void RequireIdentity()
    {
        if (!HasValidId)
            throw new InvalidOperationException($"Experiment's id [{Id}] is not allowed!");
        if (string.IsNullOrWhiteSpace(ExperimentName))
            throw new ArgumentException("Experiment's name can not be null or empty.");
    }
}

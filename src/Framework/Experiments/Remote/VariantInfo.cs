/*
 * Pairs one experiment group with the remote arguments that select it.
 */
namespace Vantrel.Framework.Experiments.Remote;

internal sealed class VariantInfo
{
    [Stored("group")] public ExperimentGroup Group { get; init; }
    [Stored("arguments")] public Argument[] Arguments { get; init; } = [];
}

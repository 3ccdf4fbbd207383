/*
 * Holds a remote experiment's variants and rejects a configuration whose variants could not be
 * compared, argument by argument, with the current remote values.
 */
namespace Vantrel.Framework.Experiments.Remote;

/// <summary>A remote experiment as it is configured: for each group, the remote values that stand for it.</summary>
internal sealed class RemoteExpConfig : BasicExperimentConfig
{
    [Stored("variantInfos")] public VariantInfo[] VariantInfos { get; init; } = [];

    public override bool Check()
    {
        if (!base.Check() || VariantInfos.Length == 0)
            return false;
        // Invalidate is refused as a group because matching returns it for "no variant fits".
        // Argument counts of 2 and 2 pass, while 2 and 3, or 0 and 0, fail.
        if (VariantInfos.All(variant => variant.Group != ExperimentGroup.Invalidate))
            return VariantInfos.All(variant =>
                variant.Arguments.Length > 0 && variant.Arguments.Length == VariantInfos[0].Arguments.Length);
        ExperimentLog.Error("After version v2.0.1, the `ExperimentGroup.Benchmark` has been deleted. If this error occurs, "
            + "please reconfigure the remote configuration experiment and try to run it again");
        return false;
    }
}

internal sealed record Argument([property: Stored("key")] string K = "", [property: Stored("value")] string V = "");

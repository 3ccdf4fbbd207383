namespace Vantrel.Framework.Experiments.Remote;

/// <summary>A remote experiment as it is configured: for each group, the remote values that stand for it.</summary>
internal sealed class RemoteExpConfig : BasicExperimentConfig
{
    [Stored("variantInfos")] public VariantInfo[] VariantInfos { get; init; } = [];

    public override bool Check()
    {
        if (!base.Check() || VariantInfos.Length == 0)
            return false;
        if (VariantInfos.All(variant => variant.Group != ExperimentGroup.Invalidate))
            return VariantInfos.All(variant =>
                variant.Arguments.Length > 0 && variant.Arguments.Length == VariantInfos[0].Arguments.Length);
        ExperimentLog.Error("After version v2.0.1, the `ExperimentGroup.Benchmark` has been deleted. If this error occurs, "
            + "please reconfigure the remote configuration experiment and try to run it again");
        return false;
    }
}

internal sealed record Argument([property: Stored("key")] string K = "", [property: Stored("value")] string V = "");

internal sealed class VariantInfo
{
    [Stored("group")] public ExperimentGroup Group { get; init; }
    [Stored("arguments")] public Argument[] Arguments { get; init; } = [];
}

/// <summary>
/// An experiment whose group is the variant that equals the current remote values. The group is stored for runs without remote values.
/// </summary>
public sealed class RemoteExperiment : BasicExperiment
{
    private VariantInfo[] VariantInfos { get; set; } = [];

    public override ExperimentMode ExperimentMode => ExperimentMode.Remote;

    public override int GroupCount => VariantInfos.Length;

    internal override bool Sync(BasicExperimentConfig config)
    {
        if (config is not RemoteExpConfig remote)
            return false;
        VariantInfos = remote.VariantInfos;
        return base.Sync(config);
    }

    /// <summary>Takes the player out of groups that are no longer configured. Returns whether that changed anything.</summary>
    internal bool Correct()
    {
        var before = (OriginGroup, ForceGroup);
        OriginGroup = Existing(OriginGroup);
        ForceGroup = Existing(ForceGroup);
        return before != (OriginGroup, ForceGroup);
    }

    private ExperimentGroup Existing(ExperimentGroup group) => IsMatched(group) ? group : ExperimentGroup.Invalidate;

    /// <summary>One "key=value" line for each argument of the player's variant.</summary>
    public string GetEntriesDesc()
    {
        var arguments = Array.Find(VariantInfos, variant => variant.Group == Group)?.Arguments ?? [];
        return string.Concat(arguments.Select(argument => $"{argument.K}={argument.V}\n"));
    }

    internal override Task Store() => RemoteExperimentHelper.UpdateExperiment(this);

    internal override void Close()
    {
        base.Close();
        RemoteExperimentHelper.Close(this);
    }
}

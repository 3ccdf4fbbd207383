namespace Vantrel.Workbench.Benchmarks;

/// <summary>The very first start, when no mesh, sound or shader has been kept yet.</summary>
internal sealed class ColdStartBenchmark : StartBenchmark
{
    public override string Name => "cold";

    public override bool NeedsEmptyCache => true;
}

using Vantrel.Playtest;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>From the start of the process to the first picture, and to a home screen whose play button takes taps.</summary>
internal class StartBenchmark : IBenchmark
{
    private const int Level = 5;

    public virtual string Name => "start";

    public virtual bool NeedsEmptyCache => false;

    public void Run(Bench bench)
    {
        bench.Session.StartGame(beforeStart: () => PreparedProfile.Write(Level));
        bench.RunFrame();
        Bench.Print(NeedsEmptyCache ? "first_picture_cold_ms" : "first_picture_ms", Bench.ProcessAge.TotalMilliseconds);
        bench.RunUntil(() => Sight.Route == "/Home" && Sight.Find("Play") is not null);
        Bench.Print(NeedsEmptyCache ? "ready_cold_ms" : "ready_ms", Bench.ProcessAge.TotalMilliseconds);
    }
}

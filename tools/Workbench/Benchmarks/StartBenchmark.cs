using Vantrel.Playtest;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>
/// The times from the start of the process to the splash, to the game's own first frame, and to a home screen whose play button
/// takes taps.
/// </summary>
internal class StartBenchmark : IBenchmark
{
    private const int Level = 5;

    public virtual string Name => "start";

    public virtual bool NeedsEmptyCache => false;

    public void Run(Bench bench)
    {
        Print("first_picture");
        bench.Session.StartGame(beforeStart: () => PreparedProfile.Write(Level));
        bench.RunFrame();
        Print("first_frame");
        bench.RunUntil(() => Sight.Route == "/Home" && Sight.Find("Play") is not null);
        Print("ready");
    }

    private void Print(string moment) =>
        Bench.Print(NeedsEmptyCache ? $"{moment}_cold_ms" : $"{moment}_ms", Bench.ProcessAge.TotalMilliseconds);
}

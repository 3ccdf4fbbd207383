using Vantrel.Playtest.Robots;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>The fullest board of the real game, reached by taps from the home screen: while it loads, falls, rests and is played.</summary>
internal sealed class LevelBenchmark : IBenchmark
{
    private const double FallSeconds = 2;
    private const double SecondsBetweenTaps = 0.4;
    private const int Taps = 30;

    public string Name => "level";

    public void Run(Bench bench)
    {
        bench.Session.StartGame(beforeStart: FullestBoard.WriteProfile);
        bench.Tap("/Home", "Play");
        bench.Tap("/Home/SelectBoosters", "Play");
        var tapped = Clock.RealTime;
        bench.RunUntil(() => Bench.Game?.Entities.Count > 0);

        // The clock is read at the start of a frame, so the next one tells when the first items were drawn.
        bench.RunFrame();
        Bench.Print("level_load_ms", (Clock.RealTime - tapped) * 1000);
        Bench.Print("falling_ms", Bench.Percentile(bench.Run(FallSeconds).Select(frame => frame.Milliseconds), 50));
        FullestBoard.AwaitStart(bench);
        Rest(bench);
        Play(bench);
    }

    private static void Rest(Bench bench)
    {
        bench.RunUntil(() => Physics.IsAtRest);
        var resting = bench.Run(2);
        Bench.Print("resting_ms", Bench.Percentile(resting.Select(frame => frame.Milliseconds), 50));
        Bench.Print("resting_bytes", Bench.Percentile(resting.Select(frame => (double)frame.Bytes), 50));
        Bench.Print("memory_mb", Environment.WorkingSet >> 20);
    }

    private static void Play(Bench bench)
    {
        List<double> playing = [];
        for (var tap = 0; tap < Taps; tap++)
        {
            if (Tactics.NextTap(Bench.Game!) is { } point)
                InputQueue.Current.Tap(point);
            playing.AddRange(bench.Run(SecondsBetweenTaps).Select(frame => frame.Milliseconds));
        }

        Bench.Print("playing_ms", Bench.Percentile(playing, 50));
        Bench.Print("playing_p99_ms", Bench.Percentile(playing, 99));
    }
}

/*
 * Drops a full box of items onto a test board without starting the game itself, and prints median
 * frame times for the fall, the rest and the play. The phases build on one another: the pile must
 * have settled before the resting figures, and Play then takes items from that same pile.
 */
using Vantrel.Content;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>A full box while it falls, rests and is played.</summary>
internal sealed class BoardBenchmark : IBenchmark
{
    private const double FallSeconds = 2;
    private const double LongestSettling = 10;
    private const double SecondsBetweenTakes = 0.4;
    private const int Takes = 25;

    public string Name => "board";

    public void Run(Bench bench)
    {
        ContentCatalog.Register();
        bench.Session.Host.Start();
        var board = new TestBoard();
        bench.Run(0.5);
        board.Drop(TestBoard.FullCount);
        Bench.Print("falling_ms", Bench.Percentile(bench.Run(FallSeconds).Select(frame => frame.Milliseconds), 50));
        // These frames go unmeasured. A pile that still moves after ten seconds is measured as it
        // is.
        for (double end = Clock.RealTime + LongestSettling; !Physics.IsAtRest && Clock.RealTime < end;)
            bench.RunFrame();
        var resting = bench.Run(2);
        Bench.Print("resting_ms", Bench.Percentile(resting.Select(frame => frame.Milliseconds), 50));
        Bench.Print("resting_bytes", Bench.Percentile(resting.Select(frame => (double)frame.Bytes), 50));
        Bench.Print("memory_mb", Environment.WorkingSet >> 20);
        Play(bench, board);
    }

    private static void Play(Bench bench, TestBoard board)
    {
        List<double> playing = [];
        for (int i = 0; i < Takes; i++)
        {
            board.Take(board.PickVisible());
            playing.AddRange(bench.Run(SecondsBetweenTakes).Select(frame => frame.Milliseconds));
        }
        Bench.Print("playing_ms", Bench.Percentile(playing, 50));
        // Of 601 sorted frames this picks index 600 * 99 / 100 = 594, leaving six slower ones
        // above it.
        Bench.Print("playing_p99_ms", Bench.Percentile(playing, 99));
    }
}

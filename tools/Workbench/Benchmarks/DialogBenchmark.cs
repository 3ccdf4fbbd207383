using Vantrel.Playtest;
using Vantrel.Workbench.Verbs;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>The dialogs of the home screen and of a level, each opened for the first time by a tap.</summary>
internal sealed class DialogBenchmark : IBenchmark
{
    private const int Level = 40;
    private const double OpeningSeconds = 1;

    public string Name => "dialog";

    public void Run(Bench bench)
    {
        bench.Session.StartGame(beforeStart: () => PreparedProfile.Write(Level, ProfileVerb.Endow));
        List<double> longest = [Open(bench, "/Home", "Settings"), Open(bench, "/Home", "Play")];
        bench.Tap("/Home/SelectBoosters", "Play");
        bench.RunUntil(() => Bench.Game is { IsStarted: true } && Physics.IsAtRest);
        longest.Add(Open(bench, Sight.Route!, "Pause"));
        Bench.Print("dialog_open_ms", longest.Max());
        Bench.Print("dialog_resting_bytes", Bench.Percentile(bench.Run(1).Select(frame => (double)frame.Bytes), 50));
    }

    private static double Open(Bench bench, string route, string button)
    {
        bench.Tap(route, button);
        double longest = bench.Run(OpeningSeconds).Max(frame => frame.Milliseconds);
        if (Sight.Route == route)
            throw new CannotStartException($"The benchmark has tapped {button}, and no dialog has opened.");
        Bench.Print($"{button.ToLowerInvariant()}_dialog_ms", longest);
        return longest;
    }
}

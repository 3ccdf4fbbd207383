using Vantrel.Content;
using Vantrel.Content.Kit;
using Vantrel.Game.Core.Views;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>A dialog that opens for the first time, and then stands open.</summary>
internal sealed class DialogBenchmark : IBenchmark
{
    private const double LoadingSeconds = 3;

    public string Name => "dialog";

    public void Run(Bench bench)
    {
        ContentCatalog.Register();
        bench.Session.Host.Start();
        var canvas = new Node("Canvas").Add<Canvas>().Node;
        Assets.Instantiate("Background/Home", canvas);
        canvas.Button("Level 12", 540, 1540, Tone.Green, 600, 196);
        bench.Run(LoadingSeconds);

        MainThread.Post(() => Open(Assets.Instantiate("Kit/Dialog", canvas)));
        Bench.Print("dialog_open_ms", bench.Run(1).Max(frame => frame.Milliseconds));
        Bench.Print("dialog_resting_bytes", Bench.Percentile(bench.Run(1).Select(frame => (double)frame.Bytes), 50));
    }

    private static void Open(Node dialog) => Animations.DoPanelEnter(dialog.Find("Panel")!, dialog.Require<Group>());
}

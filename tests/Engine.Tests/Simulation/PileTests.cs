namespace Vantrel.Engine.Tests.Simulation;

public sealed class PileTests
{
    [Fact]
    public void A_full_board_lands_in_the_box_falls_asleep_and_is_the_same_for_the_same_seed() => Assert.Equal(Settle(7), Settle(7));

    private static Vector3[] Settle(int seed)
    {
        using var host = Host.Headless(new HeadlessOptions { Seed = seed });
        Tray.Build();
        var items = Tray.Drop(180);

        host.Step(2.2);
        Assert.All(items, item => Assert.InRange(item.Node.Position.Y, 0, 5));
        host.Step(4);
        Assert.True(Physics.IsAtRest);
        Assert.All(items, item => Assert.True(Tray.Inside.Contains(item.Node.Position)));
        return [.. items.Select(item => item.Node.Position)];
    }

    [Fact]
    public void Survey()
    {
        var lines = new List<string>();
        for (int seed = 0; seed < int.Parse(Environment.GetEnvironmentVariable("SEEDS") ?? "0"); seed++)
        {
            using var host = Host.Headless(new HeadlessOptions { Seed = seed });
            Tray.Build();
            long t0 = Environment.TickCount64;
            var items = Tray.Drop(180);
            long t1 = Environment.TickCount64;
            float top = items.Max(i => i.Node.Position.Y);
            host.Step(2);
            long t2 = Environment.TickCount64;
            var at2 = $"top2 {items.Max(i => i.Node.Position.Y):F1} fast {items.Count(i => i.Velocity.Length() > 2)}";
            double t = 2;
            for (; t < 15 && !Physics.IsAtRest; t += 0.1) host.Step(0.1);
            long b = GC.GetAllocatedBytesForCurrentThread();
            host.Step(1);
            b = GC.GetAllocatedBytesForCurrentThread() - b;
            lines.Add($"{seed} top {top:F1} {at2} asleep {t:F1} depth {items.Max(i => i.Node.Position.Y):F1} low {items.Min(i => i.Node.Require<Collider>().Bounds.Min.Y):F2} out {items.Count(i => !Tray.Inside.Contains(i.Node.Position))} place {t1 - t0}ms step {(t2 - t1) / 100.0}ms bytes {b}");
        }

        File.WriteAllLines("/tmp/model_survey.txt", lines);
    }
}

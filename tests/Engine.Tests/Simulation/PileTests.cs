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
}

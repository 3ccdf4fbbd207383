/*
 * Drops 180 items into the box that Tray builds and checks how they come to rest. Settle runs one
 * seeded simulation and returns the final positions, which two runs with the same seed must share
 * exactly. The other test takes items out one by one and checks how much of the pile stays asleep.
 */
namespace Vantrel.Engine.Tests.Simulation;

public sealed class PileTests
{
    [Fact]
    public void A_full_board_lands_in_the_box_falls_asleep_and_is_the_same_for_the_same_seed() => Assert.Equal(Settle(7), Settle(7));

    [Fact]
    public void Taking_items_wakes_only_part_of_the_pile_and_leaves_none_hanging_in_the_air()
    {
        using var host = Host.Headless(new HeadlessOptions());
        Tray.Build();
        List<Body> items = [.. Tray.Drop(180)];
        while (items.Count > 120)
        {
            host.StepUntil(() => Physics.IsAtRest, seconds: 6);
            var taken = Rng.Choice(items);
            items.Remove(taken);
            taken.Node.Destroy();
            host.Step(0.2);
            // Only 0.2 s after the removal more than half must still be asleep, so waking the
            // whole pile fails here.
            Assert.True(items.Count(item => item.IsSleeping) > items.Count / 2);
        }

        host.StepUntil(() => Physics.IsAtRest, seconds: 6);
        var heights = items.ToDictionary(item => item, item => item.Node.Position.Y);
        // The small push down is there so that an item resting on nothing starts to fall and
        // leaves the band of 0.3.
        items.ForEach(item => item.AddForce(-Vector3.UnitY));
        host.Step(0.3);
        Assert.All(items, item => Assert.InRange(heights[item] - item.Node.Position.Y, -0.3, 0.3));
    }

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

/*
 * Exercises the queues that decide when a celebration's plans start, and the interactors that put
 * steps into them. Each test enqueues plans or steps, plays the queue and then completes them by
 * hand, because finishing a plan is what lets a queue move on. Started plans write their names
 * into a list, and that order is what gets compared. The step test goes through a gateway and a
 * player, in the order congratulate, play, advance, complete. The last test covers the channel
 * that hands a trigger to its receiver.
 */
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Tests.Celebrations;

public sealed class PlanningTests
{
    private readonly List<string> _started = [];

    [Fact]
    public void A_priority_chain_plays_by_priority_and_among_equals_in_order_of_coming()
    {
        var queue = new PlanQueue();
        // The smaller number plays first, so the plans come out at indexes 3, 4, 1, 0, 2; the two
        // 5s and the two 0s keep the order in which they were enqueued.
        Plan[] plans = [Named("first 5", 5), Named("1", 1), Named("second 5", 5), Named("0", 0), Named("second 0", 0)];
        foreach (var plan in plans)
            queue.Enqueue(plan);

        queue.Play();
        foreach (var index in (int[])[3, 4, 1, 0, 2])
        {
            Assert.False(queue.IsCompleted);
            plans[index].Complete();
        }

        Assert.Equal(["0", "second 0", "1", "first 5", "second 5"], _started);
        Assert.True(queue.IsCompleted);
        // A queue that has run out refuses to be played again instead of doing nothing.
        Assert.Throws<InvalidOperationException>(queue.Play);
    }

    [Fact]
    public void Separate_plans_complete_their_queue_only_when_none_runs_and_none_waits()
    {
        var queue = new SeparatePlanQueue();
        var next = new PlanQueue();
        var (a, b, c) = (Named("a"), Named("b"), Named("c"));
        foreach (var plan in (Plan[])[a, b, c])
            queue.Enqueue(plan);
        queue.Link(next);

        // One call of Play starts one plan, and completing it does not start the next: after a
        // ends only "a" is listed, and two more calls are needed for b and c.
        queue.Play();
        a.Complete();
        Assert.Equal(["a"], _started);
        queue.Play();
        queue.Play();
        c.Complete();
        Assert.False(next.IsCompleted);

        // The linked queue is empty, so it completes as soon as the first one hands over. That
        // happens here and not when c ended, because b was still running.
        b.Complete();
        Assert.True(next.IsCompleted);
        Assert.Equal("Can't play a completed queue", Assert.Throws<InvalidOperationException>(queue.Play).Message);
    }

    [Fact]
    public void Parallel_plans_start_together_even_when_the_first_ends_at_once()
    {
        var queue = new ParallelPlanQueue();
        Plan? instant = null;
        // The action completes its own plan while the queue is still starting plans. The variable
        // is captured and only read at Play, when it is already assigned. A queue that took
        // "nothing is running" for its end at that moment would complete before slow had started.
        queue.Enqueue(instant = new Plan { PlanAction = () => instant!.Complete() });
        var slow = Named("slow");
        queue.Enqueue(slow);

        queue.Play();
        Assert.Equal(["slow"], _started);
        Assert.False(queue.IsCompleted);

        slow.Complete();
        Assert.True(queue.IsCompleted);
    }

    [Theory]
    [InlineData(true, new[] { "fill" })]
    [InlineData(false, new[] { "fill", "first" })]
    public void Only_the_first_awaited_step_runs_beside_a_fill_and_only_if_that_lets_it(bool fillIsAwaited, string[] together)
    {
        var queues = new CongratulationPlayQueueGateway();
        ICongratulationInteractor[] steps =
        [
            new Fill(queues, fillIsAwaited, _started),
            new Prompt(queues, "first", _started),
            new Prompt(queues, "second", _started),
        ];
        foreach (var step in steps)
            step.Congratulate();

        var player = new CongratulationPlayQueueInteractor(queues);
        player.Play();
        // Advancing is repeated until the player says that nothing more may start, so the loop
        // relies on a running awaited step to make the queue unplayable.
        while (player.AutomaticQueueIsPlayable())
            player.AdvanceAutomaticQueue();
        // Completing a step that has not started must neither start it nor cost it its turn:
        // "second" is absent from the next check and still appears in the final list.
        steps[2].Complete();
        Assert.Equal(together, _started);

        foreach (var step in steps)
            step.Complete();
        Assert.Equal(["fill", "first", "second"], _started);
        Assert.True(queues.GetEndingQueue().IsCompleted);
    }

    [Fact]
    public async Task The_trigger_reaches_its_receiver_whichever_comes_first()
    {
        using var host = Host.Headless();
        var channel = new CongratulationsChannel();
        channel.Send(true);
        channel.Send(false);
        // Two values were sent before anyone listened, and only the later one, false, is kept for
        // the receiver.
        Assert.False(await channel.Receive());

        var pending = channel.Receive();
        // Only one receiver may wait at a time. The discard inside a block makes the lambda an
        // Action, so the exception has to come from the call itself and not from what it returns.
        Assert.Throws<InvalidOperationException>(() => { _ = channel.Receive(); });
        channel.Send(true);
        Assert.True(pending.IsCompletedSuccessfully);

        var abandoned = channel.Receive();
        channel.Dispose();
        Assert.True(abandoned.IsCanceled);
    }

    /// <summary>
    /// The action only notes the start; such a plan keeps running until the test calls Complete.
    /// </summary>
    private Plan Named(string name, int priority = 0) => new() { Priority = priority, PlanAction = () => _started.Add(name) };

    private sealed class Fill(ICongratulationPlayQueueGateway queues, bool isAwaited, List<string> started)
        : AutomaticCongratulationInteractor(queues)
    {
        protected override bool NeedCongratulations() => true;

        protected override bool NeedAwait() => isAwaited;

        protected override int GetPlanPriority() => 9;

        protected override void OnPlanExecute() => started.Add("fill");
    }

    private sealed class Prompt(ICongratulationPlayQueueGateway queues, string name, List<string> started)
        : AwaitCongratulationInteractor(queues)
    {
        protected override bool NeedCongratulations() => true;

        protected override int GetPlanPriority() => 1;

        protected override void OnPlanExecute() => started.Add(name);
    }
}

/*
 * Checks that a LongWork scheduler with one thread runs its tasks in order and off the thread
 * pool.
 */
namespace Vantrel.Engine.Tests.Kernel;

public sealed class LongWorkTests
{
    [Fact]
    public async Task Long_work_is_done_in_order_on_a_thread_of_its_own_also_after_a_break()
    {
        var work = new TaskFactory(new LongWork(threads: 1, yields: true));
        var done = new List<(int Number, bool IsOnPool)>();
        for (var batch = 0; batch < 3; batch++)
        {
            var first = batch * 10;
            // Awaiting each batch leaves the scheduler without work, so the next one must set it
            // going again.
            await Task.WhenAll(Enumerable.Range(first, 10).Select(number =>
                work.StartNew(() => done.Add((number, Thread.CurrentThread.IsThreadPoolThread)))));
        }

        Assert.Equal(Enumerable.Range(0, 30).Select(number => (number, false)), done);
    }
}

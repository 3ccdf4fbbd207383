/*
 * Pins down the order and failure rules of the engine's values, commands and brokers. Handlers
 * that change, publish or throw in the middle of a delivery are subscribed first, so that the
 * listeners after them show the effect. What reaches those listeners is collected in _heard, in
 * order.
 */
using R3;

namespace Vantrel.Engine.Tests.Values;

public sealed class ReactiveTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_value_set_again_by_a_handler_gives_later_subscribers_only_the_newest()
    {
        var value = new Value<int>(0);
        value.Subscribe(number => value.Value = Math.Min(number, 5));
        value.Subscribe(number => _heard.Add($"{number}"));
        // The first handler turns 9 into 5 before the second is told, so the second hears 5 and
        // never 9. Setting 5 again is no change and stays silent, while SetAndNotify speaks
        // regardless.
        value.Value = 9;
        value.Value = 5;
        value.SetAndNotify(5);
        Assert.Equal(["0", "5", "5"], _heard);
    }

    [Fact]
    public void Latest_gives_everybody_every_publication_in_order_even_when_a_handler_publishes()
    {
        var latest = new Latest<int>();
        latest.Where(number => number == 7).Subscribe(_ => latest.Publish(4));
        latest.Subscribe(number => _heard.Add($"{number}"));
        // The handler publishes 4 while 7 is still going round, yet the listener hears 7 first.
        // The 4 published next is heard too, as equal values are not dropped.
        latest.Publish(7);
        latest.Publish(4);
        Assert.Equal(["7", "4", "4"], _heard);
    }

    [Fact]
    public void A_command_that_switches_itself_off_finishes_its_round_and_then_refuses()
    {
        var allowed = new Value<bool>(true);
        var command = new Command(allowed);
        command.Subscribe(_ => allowed.Value = false);
        command.Subscribe(_ => _heard.Add("second"));
        Assert.Equal([true, false], [command.Execute(), command.Execute()]);
        Assert.Equal(["second"], _heard);
    }

    [Fact]
    public void Commands_that_share_a_flag_exclude_each_other_until_the_task_ends_even_by_failing()
    {
        var flag = new Value<bool>(true);
        var first = new AsyncCommand(flag);
        var second = new AsyncCommand(flag);
        var work = new Completion();
        first.Subscribe(_ => work.Wait());
        first.Execute();
        Assert.False(second.Execute());
        work.TryFail(new InvalidOperationException());
        // One step gives the failed task its chance to end the first command, after which the
        // shared flag is free again.
        _host.Step();
        Assert.True(second.Execute());
    }

    [Fact]
    public void A_delivery_skips_who_left_ignores_who_came_and_goes_on_after_a_failure()
    {
        var broker = new Broker();
        var leaving = new SerialSlot();
        // This handler runs first and disturbs the delivery: "left" is then skipped, "came" is not
        // told of this message, and the exception ends up in the log instead of stopping the third
        // handler or Publish.
        broker.Subscribe<string>(text =>
        {
            leaving.Clear();
            broker.Subscribe<string>(_ => _heard.Add("came"));
            throw new FormatException(text);
        });
        broker.Subscribe<string>(_ => _heard.Add("left")).AddTo(leaving);
        broker.Subscribe<string>(_heard.Add);
        broker.Publish("one");
        Assert.Equal(["one"], _heard);
        Assert.Equal("System.String: FormatException: one", Assert.Single(Log.Errors).Text);
    }

    [Fact]
    public async Task A_publisher_that_waits_learns_of_a_failure_when_everybody_has_heard()
    {
        var broker = new AsyncBroker();
        broker.Subscribe<string>(text => throw new FormatException(text));
        broker.Subscribe<string>(text =>
        {
            _heard.Add(text);
            return Task.CompletedTask;
        });
        await Assert.ThrowsAsync<FormatException>(() => broker.Publish("one"));
        Assert.Equal(["one"], _heard);
    }
}

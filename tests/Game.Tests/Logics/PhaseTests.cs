/*
 * Runs game logics through the reset, create and start queues of a LogicRunner and compares the
 * order of their calls. Each Probe writes its name and phase into the list shared by the test, so
 * one list shows the order across logics. Waits inside a create run on the host's clock and move
 * on when the test steps it. The later tests cover the registers that decide, from reactive
 * channels, whether a logic is enabled or which of two is created.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Tests.Logics;

public sealed class PhaseTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly LogicRunner _runner = new();
    private readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_switched_off_logic_still_resets_but_neither_creates_nor_starts()
    {
        // Registering null is allowed and adds nothing, so the chain goes on to "b".
        _runner.RegisterLogic(new Probe("a", _calls) { Enable = false }).RegisterLogic(null).RegisterLogic(new Probe("b", _calls));

        _runner.ResetQueue.Execute();
        var created = _runner.CreateQueue.Execute(_runner.CreateGameCancellationToken());
        _runner.StartQueue.Execute();

        Assert.True(created.IsCompletedSuccessfully);
        Assert.Equal(["a reset", "b reset", "b create", "b start"], _calls);
    }

    [Fact]
    public void A_switch_counts_as_it_stands_when_the_run_reaches_its_logic()
    {
        Probe early = new("early", _calls), late = new("late", _calls) { Enable = false };
        _runner.RegisterLogic(new Probe("slow", _calls, seconds: 1)).RegisterLogic(early).RegisterLogic(late);
        // The run is now held inside the one-second create of "slow", so the switches below change
        // before it reaches "early" and "late". Enable is read at that moment and not when the run
        // begins: "early" is skipped and "late" is created.
        _runner.CreateQueue.Execute(_runner.CreateGameCancellationToken()).Detach();

        (early.Enable, late.Enable) = (false, true);
        _host.Step(2);

        Assert.Equal(["slow create", "late create"], _calls);
    }

    [Fact]
    public void The_next_play_cancels_what_the_last_one_has_not_begun()
    {
        _runner.RegisterLogic(new Probe("slow", _calls, seconds: 1)).RegisterLogic(new Probe("next", _calls));
        var abandoned = _runner.CreateQueue.Execute(_runner.CreateGameCancellationToken());

        // Asking for a new token cancels the one handed out before, while the new one stays live.
        var fresh = _runner.CreateGameCancellationToken();
        _host.Step(2);

        // "slow" had already begun and is listed; the cancelled run ends before "next".
        Assert.True(abandoned.IsCanceled);
        Assert.False(fresh.IsCancellationRequested);
        Assert.Equal(["slow create"], _calls);
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    [InlineData(10, true)]
    [InlineData(11, false)]
    public void A_range_switches_its_logic_until_the_scene_ends(int level, bool isOn)
    {
        var number = new IntReactiveChannel();
        var inRange = new BoolReactiveChannel();
        var register = new ConditionalRegister { ScriptableLogic = new ProbeAsset("a", _calls), Condition = inRange };
        var manager = new ScriptableLogicManager
        {
            Registers = [register],
            Conditions = [new RangeIntCondition { IntReactiveChannel = number, BoolReactiveChannel = inRange, Min = 5, Max = 10 }],
        };

        // The logic is registered before the number is set, so the change has to reach a logic
        // that already exists. Both ends of the range belong to it: 5 and 10 switch on, 4 and 11
        // do not.
        using (manager.SubscribeCondition())
        {
            manager.Register(_runner);
            number.Value = level;
        }

        // 7 lies in the range, but the subscription is disposed by now. After level 4 the logic
        // must stay off, which shows that the channel is no longer followed.
        number.Value = 7;
        Assert.Equal(isOn, register.Logic!.Enable);
    }

    [Fact]
    public void The_choice_between_two_logics_is_made_once()
    {
        var isTest = new BoolReactiveChannel { Value = true };
        var register = new ABScriptableRegister
        {
            ScriptableLogic = new ProbeAsset("usual", _calls),
            TestScriptableLogic = new ProbeAsset("test", _calls),
            Condition = isTest,
        };

        // The first registration, on a runner that is then dropped, settles the choice while the
        // condition is true. The second one goes to the runner under test and must still bring the
        // "test" logic, although the condition has changed.
        register.RegisterLogic(new LogicRunner());
        isTest.Value = false;
        register.RegisterLogic(_runner);
        _runner.StartQueue.Execute();

        Assert.Equal(["test start"], _calls);
    }

    private sealed class ProbeAsset(string name, List<string> calls) : ScriptableLogic
    {
        public override ILogic CreateLogic() => new Probe(name, calls);
    }

    private sealed class Probe(string name, List<string> calls, float seconds = 0) : IGameReset, IGameCreate, IGameStart
    {
        public bool Enable { get; set; } = true;

        public void OnReset() => calls.Add($"{name} reset");

        public Task OnCreateAsync(CancellationToken cancellationToken)
        {
            calls.Add($"{name} create");
            // The wait takes no notice of the token it is given, so a cancelled run can stop
            // between two logics but not in the middle of this one.
            return seconds > 0 ? Wait.Seconds(seconds, CancellationToken.None) : Task.CompletedTask;
        }

        public void OnStart() => calls.Add($"{name} start");
    }
}

/*
 * Plays timelines and state machines on a small node tree and checks both the poses they leave and
 * the signals they send. Signals are collected as words in _calls, so order and number can be
 * compared at once. Tracks name their nodes, such as "Chest" under the root, or get one through
 * Bind. TimelinePlayer runs a single timeline, while StatePlayer picks among several by their end,
 * by Next and by conditions.
 */
namespace Vantrel.Engine.Tests.Motion;

public sealed class TimelineTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly List<string> _calls = [];
    private readonly Node _root = new("Root");
    private readonly Node _chest;

    public TimelineTests() => _chest = new Node("Chest", _root);

    public void Dispose() => _host.Dispose();

    private Action Note(string call) => () => _calls.Add(call);

    [Fact]
    public void A_celebration_loops_until_it_is_skipped_to_its_final_pose_and_signals_its_end_once()
    {
        var player = _root.Add(new TimelinePlayer());
        // The first pass runs from 0 to 1.01 and then jumps back to 0.5, so "hop" falls at about
        // 0.6, 1.11 and 1.62 s. The next would come at 2.13, after the 2.05 s stepped below.
        player.Play(new Timeline("Wait", 2)
            .On("Chest").X((0, 0), (2, 20)).Signal<StatePlayer>(0.6f, _ => _calls.Add("nobody")).On("Unbound").Y((0, 1))
            .Call(0.6f, Note("hop")).Call(1.5f, Note("jumped over")).Call(2, Note("done")).Loop(1, 1.01f, backTo: 0.5f));
        _host.Step(2.05);
        Assert.Equal(["hop", "hop", "hop"], _calls);
        _calls.Clear();
        // Setting Time poses the nodes within the assignment, as the next line checks without a
        // step. The signals leapt over, "hop" and "jumped over", stay silent, and only "done" at
        // the very end is sent.
        player.Time = player.Duration;
        Assert.Equal(20, _chest.LocalPosition.X);
        _host.Step(1);
        _chest.Destroy();
        // A second skip to the end must neither send "done" again nor log about the chest, which
        // is gone by now.
        player.Time = player.Duration;
        _host.Step(1);
        Assert.Equal(["done"], _calls);
        Assert.Equal("The timeline \"Wait\" finds no StatePlayer in \"Root/Chest\", no node \"Unbound\".", Assert.Single(Log.Errors).Text);
    }

    [Fact]
    public void A_play_before_activation_holds_and_a_signal_may_start_the_next_timeline()
    {
        var icon = new Node("Icon");
        _root.SetActive(false);
        var player = _root.Add(new TimelinePlayer());
        player.Bind("Entrance", icon);
        var next = new Timeline("Next", 1).On("Entrance").Scale((0, 1), (1, 3, Ease.OutBack));
        // "left behind" is due at the same 0.5 s, but the call before it has already replaced the
        // timeline, so it is dropped. Next then runs from 0.5 to 1.5 s, within the 2 s stepped.
        player.Play(new Timeline("First", 1).Call(0.5f, () => player.Play(next)).Call(0.5f, Note("left behind")));
        _root.SetActive(true);
        _host.Step(2);
        Assert.Empty(_calls);
        Assert.Equal((3, false), (icon.LocalScale.X, player.IsPlaying));
    }

    [Fact]
    public void States_follow_each_other_and_their_parameters_and_own_their_properties_while_enabled()
    {
        var player = _root.Add(new StatePlayer
        {
            DefaultState = "Enter",
            States =
            [
                new(new Timeline("Enter", 0.5f)) { Next = "Hover" },
                new(new Timeline("Hover", 0.5f).Call(0.25f, Note("hover"))) { Loops = true },
                new(new Timeline("Exit", 0.5f).On("Chest").Y((0, 0), (0.5f, 5))) { When = states => states.GetBool("Done") },
            ],
        });
        // Enter takes 0.5 s, then Hover loops every 0.5 s and signals at 0.75, 1.25 and 1.75 s,
        // hence three calls.
        _host.Step(2);
        player.SetBool("Done", true);
        _host.Step(1);
        // Exit has reached its end by now but still writes its property, so the reset is
        // overwritten in the next frame.
        _chest.LocalPosition = default;
        _host.Step();
        Assert.Equal((3, 5), (_calls.Count, _chest.LocalPosition.Y));
        player.Enabled = false;
        _chest.LocalPosition = default;
        _host.Step();
        Assert.Equal(0, _chest.LocalPosition.Y);

        // A condition that holds when the player is enabled again counts anew.
        player.Enabled = true;
        _host.Step(1);
        Assert.Equal(5, _chest.LocalPosition.Y);
    }
}

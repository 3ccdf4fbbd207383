/*
 * Checks which widget gets a tap, a drag, a wheel turn or a key, and when a costly button refuses
 * a click. Tests queue input through Hand and then run frames of the host, which handle it; Tap
 * does both. The outcome is collected in _taken, in order: the name of a clicked button, or
 * "board" for a click that no widget caught. Boxes are 200 wide unless told otherwise, and a later
 * one covers an earlier one.
 */
namespace Vantrel.Engine.Tests.Widgets;

public sealed class PointerTests : CanvasFixture
{
    private readonly List<string> _taken = [];

    public PointerTests()
    {
        var click = new ClickAction();
        click.Performed.Bind(() => _taken.AddRange(Selection.Current is null ? ["board"] : []));
        click.Enable();
    }

    private Button Button(Node node, string name, bool answersEscape = false) =>
        node.Add(new Button { AnswersEscape = answersEscape }, button => button.Clicked.Bind(() => _taken.Add(name)));

    [Fact]
    public void A_tap_goes_to_the_topmost_catcher_and_through_plain_pictures_to_the_board()
    {
        Button(Box(Root), "low");
        Button(Box(Root, x: 150), "high");
        Button(Box(new Node("Behind").Add(new Canvas { Order = -1 }).Node, width: 800), "behind");
        WholeView(Root).Add<Image>();

        // 0 hits low, 75 lies on both boxes and goes to high, 350 reaches behind, which spans -400
        // to 400, and 500 misses all three.
        foreach (var x in (float[])[0, 75, 350, 500])
            Tap(x);
        Assert.Equal(["low", "high", "behind", "board"], _taken);
    }

    [Fact]
    public void A_dialog_over_a_stopped_level_keeps_all_taps_until_it_is_gone_even_the_one_that_closes_it()
    {
        Clock.TimeScale = 0;
        var dialog = WholeView(Root);
        WholeView(dialog).Add<Blocker>();
        var panel = Box(dialog, width: 600);
        panel.Add(new Image { CatchesTaps = true });
        panel.LocalScale = new Vector3(1, 1, 0);
        Button(Box(panel), "close").Clicked.Bind(dialog.Destroy);

        // 500 meets the blocker, 250 the panel's picture, and the third tap closes the dialog
        // without reaching the board as well.
        Tap(500);
        Tap(250);
        Tap();
        Assert.Equal(["close"], _taken);
        Tap();
        Assert.Equal(["close", "board"], _taken);
    }

    [Theory]
    [InlineData(false, true, new string[0])]
    [InlineData(true, false, new[] { "board" })]
    public void A_locked_group_swallows_the_tap_and_one_that_does_not_block_lets_it_fall(bool interactable, bool blocks, string[] expected)
    {
        Button(Box(WholeView(Root).Add(new Group { Interactable = interactable, BlocksTaps = blocks }).Node), "button");
        Tap();
        Assert.Equal(expected, _taken);
    }

    [Fact]
    public void A_click_needs_press_and_release_on_the_button_and_counts_once_a_frame()
    {
        Button(Box(Root), "buy");
        Hand.Press(At(0, 0));
        Hand.Release(At(300, 0));
        // This point is left of the screen, so not even the board may hear the tap.
        Hand.Tap(new Vector2(-20, 400));
        Host.Step();
        Assert.Empty(_taken);

        Hand.Tap(At(0, 0));
        Tap();
        Assert.Equal(["buy"], _taken);
    }

    [Theory]
    [InlineData(true, 0.2, 5, false)]
    [InlineData(true, 0.6, 0, true)]
    [InlineData(true, 0.2, 60, true)]
    [InlineData(false, 0.2, 0, true)]
    public void An_uncovered_button_refuses_a_click_only_when_it_is_costly_and_the_hand_neither_waited_nor_moved(
        bool isCostly, double seconds, float moved, bool arrives)
    {
        // Game time stands still here, so the wait has to be counted in real time.
        Clock.TimeScale = 0;
        Button(Box(Root), "new").IsCostly = isCostly;
        var cover = Button(Box(Root), "cover");
        cover.Clicked.Bind(cover.Node.Destroy);
        // Lets the button below grow old, so that only its uncovering can cause a refusal.
        Host.Step(1);

        Tap();
        Host.Step(seconds);
        Tap(moved);

        Assert.Equal(arrives ? ["cover", "new"] : ["cover"], _taken);
    }

    [Fact]
    public void Steady_clicking_gets_through_to_a_costly_button_after_half_a_second_and_then_every_time()
    {
        Button(Box(Root), "buy").IsCostly = true;
        var cover = Button(Box(Root), "cover");
        cover.Clicked.Bind(cover.Node.Destroy);
        Host.Step(1);

        // Taps come a little over 0.2 s apart. The first removes the cover, the next two fall
        // within half a second of that and are refused, and the last three get through. Refused
        // clicks must therefore not start the wait again.
        for (var click = 0; click < 6; click++)
        {
            Tap();
            Host.Step(0.2);
        }

        Assert.Equal(["cover", "buy", "buy", "buy"], _taken);
    }

    [Fact]
    public void A_costly_button_that_has_just_appeared_takes_a_calm_click_but_none_of_a_hand_that_taps_on()
    {
        Tap(500);
        Host.Step(0.4);
        Button(Box(Root), "calm").IsCostly = true;
        Host.Step(0.25);
        // The hand has been still for about 0.65 s, so the click counts although the button is
        // only 0.25 s old.
        Tap();
        Button(Box(Root), "hurried").IsCostly = true;

        // Three taps about 0.25 s apart are refused, and none falls through to the calm button
        // below. The fourth, about a second after the button appeared, is taken.
        for (var seconds = 0.0; seconds < 0.75; seconds += 0.25)
        {
            Host.Step(0.23);
            Tap();
        }

        Assert.Equal(["board", "calm"], _taken);
        Host.Step(0.23);
        Tap();
        Assert.Equal(["board", "calm", "hurried"], _taken);
    }

    [Theory]
    [InlineData(4, 0.2, true)]
    [InlineData(1, 0.7, false)]
    public void A_newly_appeared_costly_button_takes_a_calm_click_at_five_frames_a_second_but_none_that_a_load_held_back(
        int frames, double secondsPerFrame, bool arrives)
    {
        Tap(500);
        Button(Box(Root), "buy").IsCostly = true;

        for (; frames > 0; frames--)
        {
            if (frames == 1)
                Hand.Tap(At(0, 0));
            // Running the frame by hand makes it exactly this long. Four frames of 0.2 s put the
            // click 0.8 s after the button was added. The single frame of 0.7 s is the first to
            // run with the button, so its click is refused in spite of the time.
            Host.Time.Advance(TimeSpan.FromSeconds(secondsPerFrame));
            Host.RunFrame();
        }

        Assert.Equal(arrives ? ["board", "buy"] : ["board"], _taken);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void A_press_that_began_on_a_locked_button_counts_unless_the_button_is_costly(bool isCostly, int clicks)
    {
        var button = Button(Box(Root), "revive");
        (button.IsCostly, button.Interactable) = (isCostly, false);
        Host.Step(1);

        Hand.Press(At(0, 0));
        Host.Step();
        button.Interactable = true;
        // Only the release finds the button unlocked. A costly one drops this click, and just the
        // last tap counts.
        Hand.Release(At(0, 0));
        Host.Step();
        Tap();

        Assert.Equal(Enumerable.Repeat("revive", clicks), _taken);
    }

    [Fact]
    public void Escape_presses_the_top_view_only_and_only_while_that_takes_taps()
    {
        Button(Box(Root, y: 800), "pause", answersEscape: true);
        var dialog = WholeView(Root).Add(new Group { Interactable = false });
        dialog.Node.Add<Blocker>();
        var close = Button(Box(dialog.Node), "close", answersEscape: true);

        // The locked dialog answers nothing and still shields pause; unlocked, it presses close;
        // without its close button it shields pause again; once it is gone, pause gets the key.
        foreach (var change in (Action[])[() => { }, () => dialog.Interactable = true, close.Node.Destroy, dialog.Node.Destroy])
        {
            change();
            Hand.PressKey(Key.Escape);
            Host.Step();
        }
        Assert.Equal(["close", "pause"], _taken);
    }

    [Fact]
    public void Dragging_a_list_scrolls_it_clicks_nothing_and_springs_back_inside_its_ends()
    {
        var list = List("first", "second", "third");
        Tap(y: -300);

        // Content of 600 in a window of 400 can scroll by 200, so this drag of 340 overshoots and
        // must spring back. It begins on the second button, which must not take it for a click.
        Hand.Press(At(0, -150));
        Hand.Move(At(0, -100));
        Hand.Release(At(0, 190));
        Host.Step(2);
        Assert.Equal(0, list.NormalizedPosition.Y);
        Tap(y: -100);
        Assert.Equal(["board", "third"], _taken);

        // A turn of the wheel away from the player leads up the list, and one towards the player down again.
        foreach (var (notches, scrolled) in ((float, float)[])[(1, 50), (-1, 200)])
        {
            // One notch is 150 units: 200 - 150 = 50, and then back to 200.
            Hand.Wheel(notches);
            Host.Step(2);
            Assert.Equal(scrolled, list.Scrolled, 10f);
        }
    }

    [Theory]
    [InlineData(1 / 60.0)]
    [InlineData(1 / 14.0)]
    public void A_list_follows_the_smallest_steps_of_a_touchpad_and_a_swipe_throws_it_to_its_end_but_not_out_of_sight(double secondsPerFrame)
    {
        var list = List("first", "second", "third", "fourth");
        // Half a notch a second for 4 s makes 2 notches, or 300 units. The swipe asks for far more
        // than the 400 there are, and may overshoot them by at most 200.
        foreach (var (notchesPerSecond, seconds, least, most) in ((float, double, float, float)[])[(-0.5f, 4, 240, 300), (-400, 0.25, 400, 600)])
        {
            for (var passed = 0.0; passed < seconds; passed += secondsPerFrame)
            {
                Hand.Wheel((float)(notchesPerSecond * secondsPerFrame));
                Host.Time.Advance(TimeSpan.FromSeconds(secondsPerFrame));
                Host.RunFrame();
                Assert.InRange(list.Scrolled, 0, most);
            }
            Assert.InRange(list.Scrolled, least, most);
        }
    }

    private ScrollView List(params string[] buttons)
    {
        var window = Box(Root, height: 400).Add<Clip>().Node;
        var content = Box(window).Add(new StackLayout { FitsContent = true }).Node.Rect();
        content.AnchorAt(content.Pivot = new Vector2(0.5f, 1));
        Array.ForEach(buttons, name => Button(Box(content.Node), name));
        var list = window.Add(new ScrollView { Content = content });
        Host.Step();
        // Puts the pointer over the list, so that turns of the wheel go to it.
        Hand.Move(At(0, 0));
        return list;
    }

    [Fact]
    public void A_field_edits_whole_characters_up_to_its_limit_and_reports_the_end_once()
    {
        var field = Box(Root).Add(new TextInput { Label = Box(Root).Add<Text>(), CharacterLimit = 5 });
        field.EditingEnded.Bind(_taken.Add);
        Hand.Type("ignored");
        Tap();
        // The newline is dropped and the emoji takes two of the five places, which leaves a,
        // emoji, b, c. Two steps left and a Backspace remove the whole emoji, and the Backspace
        // after Enter changes nothing.
        Hand.Type("a\n😀bcdef");
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Backspace, Key.Enter, Key.Backspace])
            Hand.PressKey(key);
        Host.Step();
        Assert.Equal(["abc"], _taken);

        Tap();
        Hand.Type("d");
        Hand.PressKey(Key.Enter);
        Host.Step();
        Assert.Equal(["abc", "abcd"], _taken);
    }
}

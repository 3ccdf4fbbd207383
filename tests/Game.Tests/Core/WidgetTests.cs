/*
 * Exercises single widgets on a bare canvas, without a playthrough around them. Add gives a
 * component its own node under that canvas, and the host's steps drive the fades, the pointer and
 * the counting. Tests set a widget up, step through part or all of an animation, and read the
 * resulting text, alpha, scale or value.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Core.Widgets.Boosters;

namespace Vantrel.Game.Tests.Core;

public sealed class WidgetTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly Node _canvas = new Node("Canvas").Add(new Canvas()).Node;

    public WidgetTests() => _host.Start();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_prop_button_spends_free_uses_first_and_nothing_once_both_counts_are_gone()
    {
        var button = Add<Button>();
        var props = new ReactStore.Props();
        var gate = new Value<bool>();
        var command = new Command().AsReactive();
        var seen = new List<(int Free, int Owned)>();
        props.Set(1);
        props.AddFree(1);
        command.BindToProps(button, props, () => seen.Add((props.FreeCount.Value, props.Count.Value)), gate);

        button.Click();
        Assert.Empty(seen);
        gate.Value = true;
        button.Click();
        command.Execute();
        command.Execute();

        // The callback sees the counts after the deduction: the free use goes first, leaving (0,
        // 1), then the owned one. The click before the gate opened and the third attempt after it
        // add nothing.
        Assert.Equal([(0, 1), (0, 0)], seen);
    }

    /// <summary>
    /// Longer text gets a smaller font: 80 for one digit, 72 for two, 60 for "99+", which already
    /// appears at 100. An amount of 0 shows the plus, and Select then has no effect.
    /// </summary>
    [Theory]
    [InlineData(7, "7", 80, false)]
    [InlineData(99, "99", 72, false)]
    [InlineData(100, "99+", 60, false)]
    [InlineData(0, "0", 80, true)]
    public void A_booster_slot_shows_its_amount_or_a_plus(int amount, string text, float fontSize, bool showsPlus)
    {
        var slot = Groove();

        slot.Amount = amount;
        slot.Select();

        Assert.Equal((text, fontSize), (slot.AmountText.Value, slot.AmountText.FontSize));
        Assert.Equal((showsPlus, !showsPlus), (slot.AddImage.Node.ActiveSelf, slot.IsSelected));
    }

    [Fact]
    public void A_booster_chosen_again_while_its_mark_fades_keeps_the_mark()
    {
        var slot = Groove();
        slot.Amount = 1;
        slot.Select();
        slot.Deselect();
        // Stops in the middle of the fade. Select has to call the running fade off, or it would go
        // on to hide the mark.
        _host.Step(0.05);

        slot.Select();
        _host.Step(0.5);

        Assert.Equal((true, 1, Vector3.One), (slot.SelectImage.Node.ActiveSelf, slot.SelectImage.Alpha, slot.SelectImage.Node.LocalScale));
    }

    [Fact]
    public void The_multiplier_follows_the_pointer_and_stands_while_it_is_confirmed()
    {
        var pointer = Add<Image>().Rect;
        pointer.AnchoredPosition = new Vector2(-100, 0);
        using var bar = new MultipleBar { Pointer = pointer, Range = 100, TotalTime = 1, MultipleRanges = [new(50, 3), new(-50, 5)] };
        bar.Start();

        _host.Step(0.1);
        Assert.Equal(3, bar.Multiple.Value);
        _host.Step(0.4);
        Assert.Equal(5, bar.Confirm());
        // A confirmed bar stands still, so this half second changes nothing. After Continue
        // another half second gives 3; a bar begun anew would read 5 at that point, as it did
        // above.
        _host.Step(0.5);
        Assert.Equal(5, bar.Multiple.Value);

        bar.Continue();
        _host.Step(0.5);
        Assert.Equal(3, bar.Multiple.Value);
    }

    [Fact]
    public void A_toast_shown_again_stays_for_its_full_time_even_while_time_stands()
    {
        var toast = new Toast(Add<Group>());
        Clock.TimeScale = 0;
        toast.Start();
        toast.ShowToast();
        _host.Step(1.5);

        toast.ShowToast();
        _host.Step(1.7);
        // The toast is still full 3.2 seconds after the first showing, as only 1.7 have passed
        // since the second; 2.4 seconds after the second it is gone.
        Assert.Equal(1, toast.ToastCanvasGroup.Alpha);

        _host.Step(0.7);
        Assert.Equal(0, toast.ToastCanvasGroup.Alpha);
    }

    [Fact]
    public void A_reward_pops_in_and_counts_up()
    {
        var reward = new RewardItem { Root = _canvas, BackgroundImage = Add<Image>(), ItemImage = Add<Image>(), ValueText = Add<Text>() };

        Assert.Equal(0.6f, reward.Debut().Duration, precision: 3);
        _host.Step(0.7);
        reward.DoValueChange(0, 20);
        _host.Step(1.3);

        Assert.Equal(("+20", 1, Vector3.One), (reward.ValueText.Value, reward.ValueText.Alpha, reward.ValueText.Node.LocalScale));
    }

    /// <summary>
    /// The share is clamped: 7 of 5 gives 1, -2 of 4 gives 0. A total of 0 gives 0 instead of a
    /// division by zero.
    /// </summary>
    [Theory]
    [InlineData(7, 5, 1)]
    [InlineData(-2, 4, 0)]
    [InlineData(3, 0, 0)]
    [InlineData(1, 4, 0.25)]
    public void A_chests_progress_stays_between_empty_and_full(int current, int total, float shown)
    {
        var chest = new ChestPresentation();

        chest.SetProgress(current, total);

        Assert.Equal(shown, chest.Progress.Value);
    }

    private T Add<T>() where T : Component, new() => new Node(typeof(T).Name, _canvas).Add<T>();

    private PropGroove Groove() => new()
    {
        IconImage = Add<Image>(),
        AddImage = Add<Image>(),
        AmountImage = Add<Image>(),
        AmountText = Add<Text>(),
        SelectImage = Add<Image>(),
        LockObj = Add<Image>().Node,
        PropObj = Add<Image>().Node,
    };
}

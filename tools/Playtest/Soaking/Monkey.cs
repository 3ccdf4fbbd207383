using Vantrel.Playtest.Robots;

namespace Vantrel.Playtest.Soaking;

/// <summary>Does anything that a hand, a window or a system clock can do to the game, at any moment and without any aim.</summary>
internal sealed class Monkey
{
    private static readonly string[] _texts = ["a", "W", " ", "0", "ü", "猫", "😀", "<b>", "{0}", "\"", "\\", "WWWWWWWWWWWWWWWWWWWWWWWW"];
    private static readonly double[] _pauses = [0, 0, 0, 0.05, 0.1, 0.2, 0.3, 0.5, 0.5, 1, 1, 2.5];
    private static readonly double[] _hoursAway = [0.01, 0.1, 0.5, 1, 3, 13, 25, 80, 800];
    private static readonly string[] _boosters = ["Saucer", "Stopwatch"];

    private readonly Session _session;
    private readonly Action[] _tricks;

    public Monkey(Session session)
    {
        _session = session;
        (int Weight, Action Trick)[] tricks =
        [
            (90, TapControl), (12, TapTwoControls), (8, HoldControl), (16, TapAnywhere), (14, TapItem),
            (12, Drag), (4, TurnWheel), (12, PressEscape), (6, Type), (4, Resize), (4, LookAway), (3, Minimise),
            (3, Stall), (1, SetClock), (1, Sleep), (2, WalkAway), (6, BuyInAHurry),
        ];
        _tricks = [.. tricks.SelectMany(entry => Enumerable.Repeat(entry.Trick, entry.Weight))];
    }

    /// <summary>A monkey who buys is soon rich and free of adverts, and never again sees what the others see.</summary>
    public bool MayPay { get; set; }

    private static InputQueue Input => InputQueue.Current;

    public void Act()
    {
        _session.OneOf(_tricks)();
        _session.Wait(_session.OneOf(_pauses));
    }

    public TimeSpan TimeAway() => TimeSpan.FromHours(_session.OneOf(_hoursAway) * _session.Between(0.5, 1));

    public void TapControl()
    {
        if (AnyControl() is { } control)
            _session.Tap(control);
        else
            TapAnywhere();
    }

    private Element? AnyControl() => Sight.Tappable.Where(IsTempting).ToArray() is [_, ..] controls ? _session.OneOf(controls) : null;

    /// <summary>
    /// Some controls are tapped less often. The banner is on most screens and would get most taps, and the way into a level would
    /// cut every visit to the home screen short.
    /// </summary>
    private bool IsTempting(Element control) => (control.Node.Parent?.Name, control.Node.Name) switch
    {
        ("HouseBanner", _) => _session.Chance(0.1),
        (_, "Play") => _session.Chance(0.3),
        (_, "Buy") when control.Node.Path.Contains("StandInSheet") => MayPay,
        _ => true,
    };

    /// <summary>Both taps arrive in one frame, as they do after a stall.</summary>
    private void TapTwoControls()
    {
        TapControl();
        TapControl();
    }

    /// <summary>Goes for a purchase and leaves while its goods are still in the air, which aimless taps hardly ever do.</summary>
    private void BuyInAHurry()
    {
        foreach (var step in (string[])[Prompts.HomePlay, _session.OneOf(_boosters), "BuyForGold"])
        {
            if (Sight.Find(step) is not { } control)
                continue;
            _session.Tap(control);
            _session.Wait(step == "BuyForGold" ? _session.Between(0.1, 0.5) : 1);
        }

        PressEscape();
    }

    /// <summary>The screen may well have changed by the time that the button is let go.</summary>
    private void HoldControl()
    {
        var point = AnyControl() is { } control ? Sight.Middle(control) : _session.AnyPoint();
        _session.Note($"hold {Canvases.Hit(point)?.Node.Path}");
        Input.Press(point);
        if (_session.Chance(0.3))
            PressEscape();
        _session.Wait(_session.OneOf(_pauses));
        Input.Release(point);
    }

    private void TapAnywhere()
    {
        var point = _session.AnyPoint();
        _session.Note($"tap {point:0} on {Canvases.Hit(point)?.Node.Path}");
        Input.Tap(point);
    }

    private void TapItem()
    {
        if (_session.Game.Game is not { IsStarted: true } level || level.Entities.Count == 0)
            return;
        foreach (var item in Enumerable.Repeat(level.Entities.Keys.ToArray(), 6).Select(items => _session.OneOf(items)))
        {
            if (item.ActiveInHierarchy && BoardSight.Find(item) is { } point)
            {
                _session.Note($"tap the item {item.Name}");
                Input.Tap(point);
            }
        }
    }

    private void Drag()
    {
        var from = _session.AnyPoint();
        var to = _session.AnyPoint();
        var steps = _session.OneOf(1, 4, 12);
        _session.Note($"drag from {from:0} to {to:0}");
        Input.Press(from);
        for (var step = 1; step <= steps; step++)
        {
            _session.Wait();
            Input.Move(Vector2.Lerp(from, to, (float)step / steps));
        }

        // A window that loses the focus in mid-drag never hears of the release.
        if (_session.Chance(0.9))
            Input.Release(to);
    }

    private void TurnWheel()
    {
        _session.Note("turn the wheel");
        Input.Move(_session.AnyPoint());
        Input.Wheel((float)_session.Between(-12, 12));
    }

    public void PressEscape()
    {
        _session.Note("Escape");
        Input.PressKey(Key.Escape);
    }

    private void Type()
    {
        var text = _session.OneOf(_texts);
        var key = _session.OneOf(Enum.GetValues<Key>());
        _session.Note($"type {text} and {key}");
        Input.Type(text);
        Input.PressKey(key);
    }

    private void Resize()
    {
        var (width, height) = ((int)_session.Between(200, 2600), (int)_session.Between(320, 2200));
        _session.Note($"resize to {width} x {height}");
        Screen.Resize(width, height);
    }

    private void LookAway()
    {
        _session.Note("lose the focus for a while");
        App.ReportFocus(false);
        _session.Wait(_session.Between(0, 4));
        App.ReportFocus(true);
    }

    private void Minimise()
    {
        var away = _session.Chance(0.2) ? TimeAway() : TimeSpan.Zero;
        _session.Note($"minimise, and sleep for {away}");
        App.ReportMinimised(true);
        App.ReportFocus(false);
        _session.Game.Host.Time.Advance(away);
        _session.Wait(_session.Between(0, 4));
        App.ReportMinimised(false);
        App.ReportFocus(true);
    }

    /// <summary>Long enough for a countdown to run out.</summary>
    private void WalkAway()
    {
        _session.Note("walk away");
        _session.Wait(_session.OneOf(10, 30, 90, 300));
    }

    private void Stall() => Freeze(TimeSpan.FromSeconds(_session.Between(0.1, 3)));

    public void Sleep() => Freeze(TimeAway());

    private void Freeze(TimeSpan span)
    {
        _session.Note($"no frame for {span}");
        _session.Game.Host.Time.Advance(span);
    }

    private void SetClock()
    {
        var jump = TimeAway() * _session.OneOf(-1, 1);
        _session.Note($"set the clock by {jump}");
        _session.Game.Host.Time.UtcNow += jump;
    }
}

namespace Vantrel.Engine.Interface.Controls;

/// <summary>
/// Scrolls its content up and down by drag and wheel, with momentum and soft ends. The content hangs from the
/// top edge (anchors and pivot at y = 1); a <see cref="Clip"/> on this node hides what is outside.
/// </summary>
public sealed class ScrollView : Element, IDragHandler, IWheelHandler
{
    private const float UnitsPerNotch = 150;
    private const float Friction = 5;
    private const float SpringRate = 14;
    private const float GiveBeyondEnd = 0.35f;

    /// <summary>A swipe on a touchpad is worth dozens of notches, and would throw the content out of sight.</summary>
    private const float TopSpeedBeyondEnd = 2000;

    private const float RestingSpeed = 8;

    /// <summary>What passes by faster than this cannot be aimed at.</summary>
    private const float GlidingSpeed = 200;

    private float? _grabbedAt;
    private float _velocity;
    private float _lastScrolled;

    public ScrollView() => CatchesTaps = true;

    public required Rect Content { get; init; }

    /// <summary>Its y is 1 at the top and 0 at the bottom.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(1, Range > 0 ? 1 - Scrolled / Range : 1);
        set
        {
            Layout.Refresh(Content);
            Scrolled = _lastScrolled = (1 - value.Y) * Range;
            Stop();
        }
    }

    /// <summary>How much of the content lies above the top edge.</summary>
    public float Scrolled
    {
        get => Content.AnchoredPosition.Y;
        private set => Content.AnchoredPosition = Content.AnchoredPosition with { Y = value };
    }

    /// <summary>Neither a hand nor momentum moves it, and it does not spring back from an end.</summary>
    public bool IsAtRest => _grabbedAt is null && Math.Abs(_velocity) < RestingSpeed && Scrolled == Math.Clamp(Scrolled, 0, Range);

    /// <summary>The player sees it move so fast that a press on it can only be meant to stop it.</summary>
    internal bool IsGliding { get; private set; }

    private float Range => Math.Max(0, Content.Size.Y - Rect.Size.Y);

    /// <summary>Changes what lies above the window, and keeps what is in it where it is, even under the player's finger.</summary>
    public void ChangeAbove(Action change)
    {
        var height = Content.Size.Y;
        change();
        Layout.Refresh(Content);
        var growth = Content.Size.Y - height;
        Scrolled += growth;
        _lastScrolled += growth;
        _grabbedAt -= growth;
    }

    internal void Stop()
    {
        _velocity = 0;
        IsGliding = false;
    }

    protected override void OnUpdate()
    {
        var seconds = Math.Min(Clock.RealDelta, 0.05f);
        if (seconds == 0)
            return;
        if (_grabbedAt is null)
            Coast(seconds);
        else
            _velocity = float.Lerp(_velocity, (Scrolled - _lastScrolled) / seconds, 0.4f);
        IsGliding = Math.Abs(Scrolled - _lastScrolled) > GlidingSpeed * Clock.UnscaledDelta;
        _lastScrolled = Scrolled;
    }

    private void Coast(float seconds)
    {
        var inside = Math.Clamp(Scrolled, 0, Range);
        var beyond = Scrolled - inside;
        if (Math.Abs(_velocity) < RestingSpeed && Math.Abs(beyond) < 0.5f)
        {
            // What is left of the speed counts towards the next step of a touchpad, or very slow scrolling would move nothing.
            Scrolled = inside;
            return;
        }
        _velocity *= MathF.Exp(-seconds * (beyond == 0 ? Friction : 2 * SpringRate));
        // Only what lies beyond an end is held to that speed, not the way there.
        _velocity = Math.Clamp(_velocity, -TopSpeedBeyondEnd - inside / seconds, TopSpeedBeyondEnd + (Range - inside) / seconds);
        Scrolled = inside + beyond * MathF.Exp(-seconds * SpringRate) + _velocity * seconds;
    }

    protected override void OnDisable()
    {
        _grabbedAt = null;
        Stop();
    }

    void IDragHandler.OnBeginDrag(PointerEvent pointer)
    {
        if (!Group.AllowsInput(Node))
            return;
        _grabbedAt = Canvases.ToLocal(Node, pointer.Position).Y - Scrolled;
        _velocity = 0;
    }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        if (Canvases.ToLocal(Node, pointer.Position).Y - _grabbedAt is { } wanted)
            Scrolled = float.Lerp(Math.Clamp(wanted, 0, Range), wanted, GiveBeyondEnd);
    }

    void IDragHandler.OnEndDrag(PointerEvent pointer) => _grabbedAt = null;

    // The speed is chosen so that friction stops the content after exactly UnitsPerNotch for each notch.
    void IWheelHandler.OnWheel(float notches)
    {
        if (Group.AllowsInput(Node))
            _velocity -= notches * UnitsPerNotch * Friction;
    }
}

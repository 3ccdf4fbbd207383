namespace Vantrel.Engine.Interface.Controls;

/// <summary>A rectangle that can be clicked. Its look is the business of the graphics on and below its node.</summary>
public class Button : Control
{
    private double _shownAt;

    public GameEvent Clicked { get; } = new();

    /// <summary>Escape clicks the topmost button with this mark, unless something that fills the view lies over it.</summary>
    public bool AnswersEscape { get; set; }

    /// <summary>Its click costs the player something, so it takes none that was meant for something else.</summary>
    public bool IsCostly { get; set; }

    internal double SecondsInSight => Clock.UnscaledTime - _shownAt;

    protected override void OnEnable() => _shownAt = Clock.UnscaledTime;

    /// <summary>Clicks it as a tap would, so not while it is locked.</summary>
    public void Click()
    {
        if (IsUsable)
            Clicked.Invoke();
    }

    protected override void OnClick(PointerEvent pointer) => Click();
}

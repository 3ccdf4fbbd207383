namespace Vantrel.Engine.Interface.Controls;

/// <summary>A rectangle that can be clicked. Its look is the business of the graphics on and below its node.</summary>
public class Button : Control
{
    /// <summary>By then a player has seen what has come under the pointer.</summary>
    private const float NoticeSeconds = 0.8f;

    private double _shownAt;

    public GameEvent Clicked { get; } = new();

    /// <summary>Escape clicks the topmost button with this mark, unless something that fills the view lies over it.</summary>
    public bool AnswersEscape { get; set; }

    /// <summary>Its click costs the player something, so it takes none that was meant for something else.</summary>
    public bool IsCostly { get; set; }

    /// <summary>It comes by itself while the player is busy, so it answers nobody before it can have been noticed.</summary>
    public bool ComesUnasked { get; set; }

    /// <summary>Whether it has come into sight so lately that the player may not have noticed it.</summary>
    internal bool IsNew => Clock.UnscaledTime - _shownAt < NoticeSeconds;

    protected override void OnEnable() => _shownAt = Clock.UnscaledTime;

    /// <summary>Clicks it as a tap would, so not while it is locked.</summary>
    public void Click()
    {
        if (IsUsable)
            Clicked.Invoke();
    }

    protected override void OnClick(PointerEvent pointer) => Click();
}

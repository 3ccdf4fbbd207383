namespace Vantrel.Game.Core.Controllers;

/// <summary>A notice made from a template of its own, which shows when it is activated and then releases itself.</summary>
public sealed class OGUIToast : Component, IToast
{
    /// <summary>
    /// Raised when the toast shows. The toast's template listens to it to start the delay after which the toast is released.
    /// </summary>
    public GameEvent Shown { get; } = new();

    protected override void OnEnable() => Shown.Invoke();

    public IToast SetLayout(Vector2 layout) => throw new NotImplementedException("A toast stands where its template puts it.");

    public IToast SetDuration(float duration)
    {
        Node.Get<AutoRelease>()?.ReleaseDelay = duration;
        return this;
    }

    public void Show() => Node.SetActive(true);
}

/*
 * Switches the images of one booster slot between its looks, and keeps the state behind them in
 * IsLocked, IsSelected and Amount. Select and Deselect move the mark with a tween held in one
 * field, so each new move first kills the one before. Unlock does not bring back the badge that
 * Lock hid: assign Amount afterwards, or use ShowPropsAnimation, which refreshes the badge itself
 * unless the slot is chosen.
 */
namespace Vantrel.Game.Core.Widgets.Boosters;

/// <summary>A booster's slot on the level-start screen: locked, or showing its amount, a plus or the mark of being chosen.</summary>
public sealed class PropGroove : IResettable, IDisposable
{
    private const float MarkSeconds = 0.1f;
    private const float MarkFarScale = 3;

    private Tween? _selectTween;

    public bool IgnoreTimeScale { get; init; } = true;

    public required Image IconImage { get; init; }

    public required Image AddImage { get; init; }

    public required Image AmountImage { get; init; }

    public required Text AmountText { get; init; }

    public required Image SelectImage { get; init; }

    public required Node LockObj { get; init; }

    public required Node PropObj { get; init; }

    public bool IsSelected { get; set; }

    public bool IsLocked { get; set; }

    public int Amount
    {
        get;
        set
        {
            field = value;
            // An amount of 7 is written at size 80, 42 at 72, and 120 as "99+" at 60.
            PropLook.ShowAmount(AmountText, value, [80, 72, 60]);
            // While the slot is locked only the text changes, so neither badge appears over the
            // lock.
            if (!IsLocked)
                ShowBadge();
        }
    }

    private void ShowBadge()
    {
        AddImage.Node.SetActive(Amount <= 0);
        AmountImage.Node.SetActive(Amount > 0);
    }

    public void Lock()
    {
        SetLocked(true);
        AmountImage.Node.SetActive(false);
        AddImage.Node.SetActive(false);
    }

    public void Unlock() => SetLocked(false);

    private void SetLocked(bool locked)
    {
        IsLocked = locked;
        IconImage.Enabled = !locked;
        LockObj.SetActive(locked);
        SelectImage.Node.SetActive(false);
    }

    public void Select()
    {
        // With none left the call changes nothing, IsSelected included.
        if (Amount > 0)
        {
            ShowMark(alpha: 0, MarkFarScale);
            _selectTween = MoveMark(alpha: 1, scale: 1);
        }
    }

    /// <summary>Chooses the booster without the mark flying in.</summary>
    public void ForceSelect()
    {
        if (Amount > 0)
            ShowMark(alpha: 1, scale: 1);
    }

    private void ShowMark(float alpha, float scale)
    {
        IsSelected = true;
        // Must come before the mark is activated: killing a Deselect tween that still runs hides
        // the mark, which the next line then shows again.
        PutMark(alpha, scale);
        SelectImage.Node.SetActive(true);
        AmountImage.Node.SetActive(false);
    }

    public void Deselect()
    {
        IsSelected = false;
        AmountImage.Node.SetActive(true);
        PutMark(alpha: 1, scale: 1);
        // The mark stays active while it grows and fades, and is hidden only when the tween is
        // killed.
        _selectTween = MoveMark(alpha: 0, MarkFarScale).WhenKilled(() => SelectImage.Node.SetActive(false));
    }

    private void PutMark(float alpha, float scale)
    {
        _selectTween?.Kill();
        SelectImage.Alpha = alpha;
        SelectImage.Node.LocalScale = new Vector3(scale);
    }

    private Sequence MoveMark(float alpha, float scale) => Tweens.Sequence()
        .Join(SelectImage.FadeTo(alpha, MarkSeconds)).Join(SelectImage.Node.ScaleTo(scale, MarkSeconds)).Unscaled(IgnoreTimeScale);

    /// <summary>The lock opens, and then the booster appears.</summary>
    public async Task ShowPropsGuide()
    {
        PropLook.Play(LockObj, PropLook.LockOpens);
        await Wait.Seconds(PropLook.LockSeconds);
        ShowPropsAnimation();
    }

    public void ShowPropsAnimation()
    {
        // The wait in ShowPropsGuide takes no token, so the slot may be destroyed before it ends.
        if (!IconImage.Alive())
            return;
        IsLocked = false;
        IconImage.Enabled = true;
        // On a chosen slot, ShowBadge would bring back the amount that ShowMark hid.
        if (!IsSelected)
            ShowBadge();
        PropLook.Play(PropObj, PropLook.PropAppears);
    }

    public void Reset() { }

    public void Dispose() => _selectTween?.Kill();
}

namespace Vantrel.Game.Core.Widgets.Boosters;

/// <summary>A prop's button in a level: locked, or showing its amount, a plus or a free use.</summary>
public sealed class PropsButton
{
    private const float FreeEffectDelay = 0.5f;

    private CancellationTokenSource? _guide;

    public required Button Button { get; init; }

    public required Text AmountText { get; init; }

    public required Image IconImage { get; init; }

    public required Image AmountImage { get; init; }

    /// <summary>The plus that stands in the amount's place when there is none left.</summary>
    public required Image Increase { get; init; }

    public required Image LockImage { get; init; }

    public required Node LockObj { get; init; }

    public required Node PropObj { get; init; }

    public Node? FreeEffect { get; init; }

    public Node? FreeBtn { get; init; }

    /// <summary>A locked button ignores taps.</summary>
    public bool IsLocked { get; set => Button.Enabled = !(field = value); }

    public bool IsFreeState => FreeEffect?.ActiveSelf == true || FreeBtn?.ActiveSelf == true;

    public int Amount
    {
        get;
        set
        {
            field = value;
            PropLook.ShowAmount(AmountText, value, [74, 56, 46]);
            if (!IsLocked)
                CheckIncreaseState();
        }
    }

    private void CheckIncreaseState()
    {
        Increase.Enabled = Amount <= 0;
        Increase.Node.SetActive(Amount <= 0);
        AmountImage.Node.SetActive(Amount > 0);
    }

    public void Lock()
    {
        IsLocked = true;
        IconImage.Enabled = Increase.Enabled = false;
        LockImage.Node.SetActive(true);
        LockObj.SetActive(true);
        AmountImage.Node.SetActive(false);
    }

    /// <summary>Shows the button as it is in a play without the guide, and ends the guide of the play before if it still runs.</summary>
    public void Unlock()
    {
        _guide?.Cancel();
        IsLocked = false;
        SetUnLockActive();
        SetPropsAlpha(1);
        PropObj.Get<StatePlayer>()?.Enabled = false;
    }

    private void SetUnLockActive()
    {
        ShowIcon();
        IconImage.Node.LocalScale = Vector3.One;
        PropObj.SetActive(true);
        AmountImage.Node.SetActive(true);
        LockObj.SetActive(false);
        FreeEffect?.SetActive(false);
        FreeBtn?.SetActive(false);
    }

    private void SetPropsAlpha(float alpha) => Increase.Alpha = AmountImage.Alpha = AmountText.Alpha = IconImage.Alpha = alpha;

    private void ShowIcon()
    {
        IconImage.Node.SetActive(true);
        IconImage.Enabled = true;
    }

    /// <summary>The lock opens, the prop appears, and sparks mark its free use. Cancelling stops the show where it is.</summary>
    public async Task ShowPropsGuide(CancellationToken cancellation)
    {
        _guide = CancellationTokenSource.CreateLinkedTokenSource(cancellation);
        var token = _guide.Token;
        IsLocked = false;
        PropLook.Play(LockObj, PropLook.LockOpens);
        await Wait.Seconds(PropLook.LockSeconds, token);
        ShowPropsAnimation();
        await Wait.Seconds(FreeEffectDelay, token);
        FreeEffect?.SetActive(true);
    }

    public void ShowPropsAnimation()
    {
        ShowIcon();
        PropLook.Play(PropObj, PropLook.PropAppears);
    }

    /// <summary>Ends the look of a free use, if it is showing.</summary>
    public void HideTipEffect(bool showHideAnimator)
    {
        if (FreeEffect is { ActiveInHierarchy: false })
            return;
        FreeBtn?.SetActive(false);
        CheckIncreaseState();
        FreeEffect?.SetActive(false);
        if (showHideAnimator)
            PropLook.Play(PropObj, PropLook.PropSettles);
    }
}

using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Shop;

/// <summary>
/// Asks whether an offer is really to be given up, and tells its opener the answer as it leaves. Nothing in the game uses it.
/// </summary>
public sealed class ChargeConfirmController : PanelView
{
    public bool IsGiveUp { get; private set; }

    public void Confirm() => Answer(true);

    public void Cancel() => Answer(false);

    private void Answer(bool giveUp)
    {
        IsGiveUp = giveUp;
        Router.Back();
    }

    public override async Task OnRouteLeaveAsync()
    {
        await base.OnRouteLeaveAsync();
        (Route.ObjectParameter as ConfirmDialogCallback)?.Confirm(IsGiveUp);
    }
}

public sealed record ConfirmDialogCallback(Action<bool>? ConfirmCallback)
{
    public void Confirm(bool isGiveUp) => ConfirmCallback?.Invoke(isGiveUp);
}

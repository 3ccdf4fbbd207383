/*
 * Fixes the order of a dialog's life: subclasses add their steps through OnEntered and OnLeft,
 * which run after the base class's transitions have finished. The route's parameter supplies both
 * the offer and the callback to the opener.
 */
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Popups;

/// <summary>A dialog around one card. Its opener hears of it once it has left, whether or not anything was bought.</summary>
public abstract class OfferView : PanelView
{
    protected EventParameter LevelId => ("level_id", Store.Player.MainLevel.Value);

    protected Bundle Offer => (Route.ObjectParameter as BundleResult)?.Bundle
        ?? throw new InvalidCastException($"{Route.Path} needs a bundle result as its parameter.");

    public sealed override async Task OnRouteEnterAsync()
    {
        await base.OnRouteEnterAsync();
        OnEntered();
    }

    protected abstract void OnEntered();

    public virtual void Close() => Router.Back();

    public sealed override async Task OnRouteLeaveAsync()
    {
        if (!this.Alive())
            return;
        Sounder.Play("Boo");
        await base.OnRouteLeaveAsync();
        OnLeft();
    }

    /// <summary>
    /// Unlike Offer, this tolerates a parameter of another type and then tells nobody.
    /// </summary>
    protected virtual void OnLeft() => (Route.ObjectParameter as BundleResult)?.OnBundleResultClosed();
}

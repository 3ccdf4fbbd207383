using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop;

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

    protected virtual void OnLeft() => (Route.ObjectParameter as BundleResult)?.OnBundleResultClosed();
}

/// <summary>Offers a value pack of a prop that has run out.</summary>
public sealed class ChargingBundleView : OfferView
{
    public const string Path = "/ChargingBundleDialog";

    public required ChargingBundleController Controller { get; init; }

    protected override void OnEnterQuery() => Controller.BindBundle(Offer);

    protected override void OnEntered() => Tracker.SendEvent("restricted_pack_pv", LevelId);
}

/// <summary>Offers a pack of two to seven goods.</summary>
public sealed class ComposeBundleView : OfferView
{
    public const string Path = "/ComposeBundleDialog";

    /// <summary>The same dialog in gold.</summary>
    public const string RecallPath = "/RecallBundleDialog";

    public required ComposeBundleController Controller { get; init; }

    protected override void OnEnterQuery()
    {
        Sounder.Play("Boo");
        Controller.BindBundle(Offer);
    }

    protected override void OnEntered()
    {
        if (!LocalGroupUtils.IsExp10GroupBC())
            Tracker.SendEvent(Offer.IsComeback ? "return_pack_pv" : "combo_pack_pv", LevelId);
        else if (Offer.ProductId == Exp10BundleDataTool.BeginnerPack)
            Tracker.SendEvent("iap_bundle_pv", ("scene", "beginnerBundle"), LevelId);
    }
}

/// <summary>Offers the two ways to remove ads. The route's parameter may be an action, which runs once the dialog has left.</summary>
public sealed class RemoveADBundleController : OfferView
{
    public const string Path = "/RemoveAdDialog";

    private const float RevealDelay = 0.15f;

    public required string RemoveAdId { get; init; }
    public required string RemoveADBundleId { get; init; }
    public required AdsPackController Controller { get; init; }

    /// <summary>What appears only after the dialog has come in.</summary>
    public Node[] CloseObjects { get; set; } = [];

    protected override void OnCreate()
    {
        if (!AdvertiserRemover.IsEnable
            || BundleManager.Default.GetBundle(RemoveAdId) is not { } left
            || BundleManager.Default.GetBundle(RemoveADBundleId) is not { } right)
        {
            Router.Back();
            return;
        }
        Controller.BundlePurchaseEvent += _ => Router.Back();
        Controller.BindBundle(left);
        Controller.BindBundle(right);
        Tracker.SendEvent("ads_pv", LevelId);
        Sounder.Play("Boo");
    }

    protected override void OnEntered() =>
        this.After(RevealDelay, () => Array.ForEach(CloseObjects, node => node.SetActive(true)), realTime: true);

    [Audio("Boo")]
    public override void Close() => Aspect.Run(this, base.Close);

    protected override void OnLeft()
    {
        RemoveAdsMessage.Default.Publish();
        (Route.ObjectParameter as Action)?.Invoke();
    }
}

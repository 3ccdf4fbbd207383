/*
 * Shows two bundles that remove ads and leaves once the controller raises its purchase event.
 * OnCreate looks both up by id and binds them, OnEntered reveals the late nodes, and OnLeft
 * announces a possible change and runs the caller's action.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Popups;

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
        // Both bundles are needed: if removal is disabled or either id is unknown, the dialog goes
        // back before anything is bound, tracked or played.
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
        // The message goes out however the dialog was left, bought or not, and before the caller's
        // action runs.
        RemoveAdsMessage.Default.Publish();
        (Route.ObjectParameter as Action)?.Invoke();
    }
}

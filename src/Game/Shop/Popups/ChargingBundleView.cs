using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Popups;

/// <summary>Offers a value pack of a prop that has run out.</summary>
public sealed class ChargingBundleView : OfferView
{
    public const string Path = "/ChargingBundleDialog";

    public required ChargingBundleController Controller { get; init; }

    protected override void OnEnterQuery() => Controller.BindBundle(Offer);

    protected override void OnEntered() => Tracker.SendEvent("restricted_pack_pv", LevelId);
}
